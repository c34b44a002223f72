/*
 * Shows one recipe, given as a record or by its id. The setters only fill m_recipe;
 * componentComplete then hands it to the base class as a meal of one recipe and reports the
 * opening.
 */
#include "RecipeViewModel.h"

#include "Analytics/AnalyticsOrigin.h"
#include "Analytics/Event.h"
#include "Managers/MealsService.h"
#include "system/Time/Clock.h"

#include "DesignSystem/Texts/Typography.h"

void RecipeViewModel::setRecipe(const QVariant &recipe)
{
    // A value of another type leaves the recipe as it was.
    if (recipe.canConvert<RMRecipe>())
        m_recipe = recipe.value<RMRecipe>();
}

void RecipeViewModel::setRecipeId(int id)
{
    // 0 stands for no id and must not wipe a record already set; an unknown id leaves an empty
    // recipe.
    if (id != 0)
        m_recipe = DataManager::shared().recipes().recipe(id).value_or(RMRecipe());
}

void RecipeViewModel::componentComplete()
{
    // A negative type means that none was given, so the time of day decides.
    if (m_mealType < 0)
        m_mealType = int(mealAt(Clock::now().time()));
    setDish(m_recipe.name(), m_recipe.imageURL(), {mealType(m_mealType), {m_recipe}}, m_recipe.ingredients,
            std::clamp(m_recipe.servings, 1, mostPortions));
    QStringList meals;
    for (const int code : std::as_const(m_recipe.mealTypes))
        meals.append(rawText(mealType(code)));
    track(Event::OpenRecipe{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                            .type = meals});
}

QStringList RecipeViewModel::instructions() const
{
    QStringList steps;
    // The amounts in the steps follow the chosen portions.
    for (const RMRecipeInstruction &step : m_recipe.instructions)
        steps.append(Typography::withWholeFigures(step.text(m_recipe.ingredients, portions())));
    return steps;
}

bool RecipeViewModel::toggleFavorite()
{
    return MealsService::shared().toggleFavoriteRecipe(m_recipe.id, QStringLiteral("recipe")).has_value();
}
