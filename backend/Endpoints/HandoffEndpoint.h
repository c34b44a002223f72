#pragma once

#include "backend/Service/Router.h"

// GET /api/handoff/<id>: what this person answered in the web's questionnaire. `file` holds the answers by
// id.
void addHandoffEndpoint(Router &router, const QString &file);
