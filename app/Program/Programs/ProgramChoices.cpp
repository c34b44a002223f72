#include "ProgramChoices.h"

#include "Managers/MealsService.h"

#include <QRandomGenerator>
#include <algorithm>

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
    constexpr size_t most = 10;
    QList<RecipeCard> cards;
    for (const RMRecipe &recipe : MealsService::shared().filteredRecipesForUser()) {
        if (cards.size() < qsizetype(most))
            cards.append(RecipeCard(recipe));
    }
    std::shuffle(cards.begin(), cards.end(), *QRandomGenerator::global());
    return cards;
}

bool ProgramChoices::start(int program)
{
    return UserManager::shared()
        .setFoodProgram(foodProgram(program).value_or(FoodProgram::standard))
        .has_value();
}
