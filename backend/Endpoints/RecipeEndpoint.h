#pragma once

#include "backend/Recipes/RecipeBook.h"
#include "backend/Service/Router.h"

#include <memory>

// The recipe service under /api/v1 and the pictures under /pictures. The folder is read at the first request.
void addRecipeEndpoint(Router &router, const QString &folder, std::function<QDate()> today);
