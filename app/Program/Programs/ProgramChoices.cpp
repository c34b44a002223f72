/*
 * Lists the programs, stores the chosen one and draws sample recipes for it. The choice lives in
 * the user's settings, whose signal is passed on.
 */
#include "ProgramChoices.h"

#include "Managers/MealsService.h"
#include "TovuUtils/Chance.h"

#include <algorithm>
#include <map>

ProgramChoices::ProgramChoices(QObject *parent) : QObject(parent)
{
    connect(&UserManager::shared(), &UserManager::settingsChanged, this, &ProgramChoices::currentChanged);
}

QList<ProgramCard> ProgramChoices::programs()
{
    QList<ProgramCard> cards;
    for (const FoodProgram program : allCases<FoodProgram>())
        cards.append(ProgramCard(program));
    return cards;
}

int ProgramChoices::current()
{
    return UserManager::shared().userSettings().foodProgram;
}

QList<RecipeCard> ProgramChoices::previews()
{
    constexpr qsizetype most = 10;
    auto recipes = MealsService::shared().filteredRecipesForUser();
    std::shuffle(recipes.begin(), recipes.end(), Chance::dice());
    // One of each course, then a second one of each.
    std::multimap<int, const RMRecipe *> rounds;
    QHash<int, int> ofCourse;
    // The key is the number of earlier recipes of the same family: families 3, 3, 7 get 0, 1, 0,
    // so the map yields the first 3, the 7, then the second 3. It holds pointers into recipes,
    // which must not change from here on.
    for (const RMRecipe &recipe : recipes)
        rounds.emplace(ofCourse[recipe.family]++, &recipe);
    QList<RecipeCard> cards;
    for (const auto &[round, recipe] : rounds) {
        if (cards.size() < most)
            cards.append(RecipeCard(*recipe));
    }
    return cards;
}

bool ProgramChoices::start(int program)
{
    // An unknown number starts the standard program.
    return UserManager::shared()
        .setFoodProgram(foodProgram(program).value_or(FoodProgram::standard))
        .has_value();
}
