/*
 * Collects the records of the liked recipes and shows them as cards. load takes what the catalogue
 * has and asks the service for the rest; show then builds the rows from what is there, so cards
 * appear as answers come in.
 */
#include "FavoritesRecipesViewModel.h"

#include "Managers/MealsService.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"

FavoritesRecipesViewModel::FavoritesRecipesViewModel(QObject *parent) : QObject(parent)
{
    connect(&MealsService::shared(), &MealsService::favoritesChanged, this, &FavoritesRecipesViewModel::load);
    // New units only need new cards, no new records.
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this,
            &FavoritesRecipesViewModel::show);
    load();
}

void FavoritesRecipesViewModel::load()
{
    for (const int id : MealsService::shared().favoriteRecipes()) {
        if (m_recipes.contains(id) || m_asked.contains(id))
            continue;
        if (const auto recipe = DataManager::shared().recipes().recipe(id)) {
            m_recipes.insert(id, *recipe);
            continue;
        }
        // Keeps a further load from asking twice while the answer is pending.
        m_asked.insert(id);
        RecipeCollectionsService::shared().fetchRecipe(id).then(
            this, [this, id](const NetworkResult<PublicAPIRecipe> &answer) {
                // Removed on failure, too, so that the next load can ask again.
                m_asked.remove(id);
                if (!answer)
                    return qWarning("Recipe %d failed to load: %ls", id,
                                    qUtf16Printable(answer.error().message));
                m_recipes.insert(id, answer->makeRMRecipe());
                show();
            });
    }
    show();
}

void FavoritesRecipesViewModel::show()
{
    QList<RecipeCard> cards;
    // The service's list sets order and content; a record whose recipe is no longer liked stays in
    // m_recipes but gets no card.
    for (const int id : MealsService::shared().favoriteRecipes()) {
        if (m_recipes.contains(id))
            cards.append(RecipeCard(m_recipes.value(id)));
    }
    m_rows.setRows(cards);
}
