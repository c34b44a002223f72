#pragma once

#include "backend/Service/Router.h"

// POST /api/users/devices/upsert, PUT and DELETE /api/users/tags: the push service. It keeps what it
// receives; GET /api/users/received tells developers and tests.
void addPushEndpoint(Router &router);
