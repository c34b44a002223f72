/*
 * Builds one Router from the routes of the endpoints, handing them the options and shared objects
 * they work with.
 */
#include "AllEndpoints.h"

#include "backend/Endpoints/FoodEndpoint.h"
#include "backend/Endpoints/FunctionsEndpoint.h"
#include "backend/Endpoints/HandoffEndpoint.h"
#include "backend/Endpoints/PushEndpoint.h"
#include "backend/Endpoints/RecipeEndpoint.h"

Router allEndpoints(const BackendOptions &options, const std::shared_ptr<FoodDatabase> &foods)
{
    Router router;
    // The token and the food routes are given the same object, so they work on the same tokens.
    const auto tokens = std::make_shared<AccessTokens>(options.applicationId);
    addTokenEndpoint(router, tokens);
    addFoodEndpoint(router, tokens, foods);
    addFunctionsEndpoint(router, foods);
    addRecipeEndpoint(router, options.content + QStringLiteral("/recipes"), options.today);
    addHandoffEndpoint(router, options.content + QStringLiteral("/funnel/profiles.json"));
    addPushEndpoint(router);
    return router;
}
