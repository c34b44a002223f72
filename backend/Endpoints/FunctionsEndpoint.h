#pragma once

#include "backend/Foods/FoodDatabase.h"
#include "backend/Service/Router.h"

// POST /functions/<name>: the functions that take {"data": …} and answer {"result": …}. A description of a
// meal is understood here; to recognise a photo takes another service.
void addFunctionsEndpoint(Router &router, const std::shared_ptr<FoodDatabase> &foods);
