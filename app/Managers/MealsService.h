#pragma once

#include "UserManager.h"

#include "Models/Recipes/RMMeal.h"

// The recipes that suit the user, a week's meals made of them, and the recipes that the user likes. What
// suits is worked out when it is first asked for, and anew once it has changed.
class MealsService : public QObject, public Shared<MealsService>
{
    Q_OBJECT
public:
    MealsService(DataManager &data, UserManager &user, QObject *parent = nullptr);

    // By diet, allergies, dislikes and program; in the order of the catalogue.
    const std::vector<RMRecipe> &filteredRecipesForUser();
    // Whether a recipe is one of them. One that the catalogue doesn't know suits who eats everything.
    bool suits(int recipeId);
    // Whether a recipe holds what the user avoids; none when the catalogue doesn't know the recipe.
    std::optional<bool> holdsAvoided(int recipeId);
    // The same for allergies and dislikes alone, whatever the program leaves out, unless that can do harm.
    std::optional<bool> holdsDisliked(int recipeId);
    bool isAnyDisliked(); // of the catalogue's recipes

    // Today and the six days after it. Meals stay as they are until they don't suit any more.
    const std::vector<RMMealSchedule> &mealsSchedule();

    QList<int> favoriteRecipes() const; // in the order in which they were added
    bool isFavorite(int recipeId) const { return favoriteRecipes().contains(recipeId); }
    DatabaseResult<> toggleFavoriteRecipe(int recipeId, const QString &origin);
    // Adds those that are missing; when none is, takes all away.
    DatabaseResult<> toggleFavoriteRecipes(const QList<int> &recipeIds);

Q_SIGNALS:
    // Other recipes suit, or other days are planned.
    void changed();
    void favoritesChanged();

private:
    // What decides which recipes suit.
    struct Taste
    {
        int program = 0; // of a FoodProgram
        UserFoodDiet diet = UserFoodDiet::regular;
        QStringList allergies;
        QStringList aversions;

        bool operator==(const Taste &) const = default;
    };
    Taste taste() const;
    void look();
    void judge();
    std::vector<RMMealSchedule> plan();
    DatabaseResult<> changeFavorites(const std::function<DatabaseResult<>()> &change);

    DataManager &m_data;
    UserManager &m_user;
    Taste m_taste;
    // What a recipe holds that is left out.
    enum class Held { nothing, ofProgram, ofUser };
    QHash<int, Held> m_held; // by recipe
    std::optional<std::vector<RMRecipe>> m_recipes;
    std::optional<std::vector<RMMealSchedule>> m_schedule;
};
