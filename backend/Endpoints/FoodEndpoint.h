#pragma once

#include "TokenEndpoint.h"
#include "backend/Foods/FoodDatabase.h"

// POST /rest/server.api: the food service. Every answer has status 200; the body tells an error.
void addFoodEndpoint(Router &router, const std::shared_ptr<AccessTokens> &tokens,
                     const std::shared_ptr<FoodDatabase> &foods);
