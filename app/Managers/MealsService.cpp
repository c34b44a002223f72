/*
 * Works out which recipes suit the user and plans a week of meals from them. judge() goes through
 * the catalogue once and keeps the suitable recipes and a verdict on each one; the questions about
 * single recipes and plan() build on that. When the taste changes, look() drops the recipes and
 * the plan, while a new day drops only the plan. plan() keeps the stored days that still hold,
 * replaces the others from today on and fills the gaps. Favourites take no part in this and are
 * read from the database when needed.
 */
#include "MealsService.h"

#include "Analytics/Event.h"
#include "Analytics/UserProperty.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuUtils/Chance.h"

#include <QSet>
#include <algorithm>
#include <limits>

namespace {

// Today and the six days after it.
constexpr int plannedDays = 7;
// A recipe comes again only after so many days, as long as there are others.
constexpr int restingDays = 30;

struct Slot
{
    // Points to the list of the day that this meal fills, so one loop in plan() serves all three
    // meals.
    QList<int> RMMealSchedule::*recipes;
    MealType meal;
    // Each course gets at most one recipe, so a full day has 1 + 3 + 3 = 7.
    std::vector<RecipeFamily> courses;
};

const Slot slots[] = {
    {&RMMealSchedule::breakfastRecipes, MealType::breakfast, {RecipeFamily::breakfast}},
    {&RMMealSchedule::lunchRecipes,
     MealType::lunch,
     {RecipeFamily::starter, RecipeFamily::main, RecipeFamily::dessert}},
    {&RMMealSchedule::dinnerRecipes,
     MealType::dinner,
     {RecipeFamily::starter, RecipeFamily::main, RecipeFamily::dessert}},
};

// The number of a diet in stored plans.
int scheduleDiet(UserFoodDiet diet)
{
    // These numbers lie in the database and plan() compares them. With a changed number, stored
    // days would no longer match their diet and would be planned again.
    switch (diet) {
    case UserFoodDiet::regular:
        return 0;
    case UserFoodDiet::flexitarian:
        return 1;
    case UserFoodDiet::vegetarian:
        return 2;
    case UserFoodDiet::vegan:
        return 3;
    case UserFoodDiet::pescatarian:
        break;
    }
    return 4;
}

// What can't be read may be any of them.
bool holdsAny(const RMRecipe &recipe, const QList<int> &ingredients)
{
    // Asked first: with nothing to avoid, even a recipe whose ingredients can't be read holds none
    // of it.
    if (ingredients.isEmpty())
        return false;
    return recipe.ingredients.isEmpty() || std::any_of(recipe.ingredients.begin(), recipe.ingredients.end(),
                                                       [&ingredients](const RMRecipeIngredient &line) {
                                                           return !line.ingredient ||
                                                                  ingredients.contains(line.ingredient->id);
                                                       });
}

using PlannedDays = QMultiHash<int, QDate>; // by recipe

// One of the recipes for this course that no day has lately, else the one whose days are farthest from this.
std::optional<int> pick(const std::vector<RMRecipe> &recipes, MealType meal, RecipeFamily course,
                        const QDate &day, const PlannedDays &planned)
{
    QList<int> candidates;
    // Starting at 0 lets even a recipe of the same day be a candidate, but only until one with a
    // greater distance turns up. A course thus stays empty only if no recipe fits it at all.
    qint64 farthest = 0;
    for (const RMRecipe &recipe : recipes) {
        if (recipe.family != int(course) || !recipe.mealTypes.contains(int(meal)))
            continue;
        // A recipe without a planned day keeps this maximum and beats all that have one. If A was
        // planned 3 days away, B 12 days away and C not at all, only C is a candidate; without C
        // it is B.
        qint64 distance = std::numeric_limits<qint64>::max();
        for (auto other = planned.find(recipe.id); other != planned.end() && other.key() == recipe.id;
             ++other)
            distance = std::min(distance, std::abs(other->daysTo(day)));
        // The list must be cleared before `farthest` is raised, since the comparison needs the old
        // value. Ties stay together, and chance decides between them.
        if (distance > farthest)
            candidates.clear();
        farthest = std::max(farthest, distance);
        if (distance == farthest)
            candidates.append(recipe.id);
    }
    if (candidates.isEmpty())
        return std::nullopt;
    return candidates.at(Chance::dice().bounded(int(candidates.size())));
}

} // namespace

MealsService::MealsService(DataManager &data, UserManager &user, QObject *parent)
    : QObject(parent), m_data(data), m_user(user), m_taste(taste())
{
    connect(&m_user, &UserManager::settingsChanged, this, &MealsService::look);
    connect(&HealthKitPerson::shared(), &HealthKitPerson::userAttributesChanged, this, &MealsService::look);
    // The recipes stay, as the date has no part in what suits.
    connect(&Clock::shared(), &Clock::dayChanged, this, [this] {
        m_schedule.reset();
        Q_EMIT changed();
    });
}

// --- What suits

MealsService::Taste MealsService::taste() const
{
    // The settings and the diet come from two places, hence the two connections to look().
    // Whatever else judge() comes to depend on belongs in here, too, or look() won't notice when
    // it changes.
    const RMUserSettings settings = m_user.userSettings();
    return {int(foodProgram(settings.foodProgram).value_or(FoodProgram::standard)),
            HealthKitPerson::shared().userAttributes().foodDietOrDefault(), settings.allergies,
            settings.aversions};
}

void MealsService::look()
{
    const Taste now = taste();
    // The signals don't say what changed. If the taste is the same, the recipes and the plan are
    // kept and no one is told.
    if (now == std::exchange(m_taste, now))
        return;
    m_recipes.reset();
    m_schedule.reset();
    Q_EMIT changed();
}

void MealsService::judge()
{
    if (m_recipes)
        return;
    const RecipeCatalogue &catalogue = m_data.recipes();
    const RMUserSettings settings = m_user.userSettings();
    const QList<int> excluded = settings.excludedIngredientIds(catalogue);
    // For a program that protects health, everything excluded counts as avoided by the user, so no
    // recipe ends up as Held::ofProgram.
    const QList<int> avoided =
        protectsHealth(FoodProgram(m_taste.program)) ? excluded : settings.avoidedIngredientIds(catalogue);
    const int diet = catalogueDiet(m_taste.diet);
    m_held.clear();
    m_recipes.emplace();
    for (RMRecipe &recipe : catalogue.recipes(where("TRUE"))) {
        // The user's own list goes first: a recipe that is caught by both counts as Held::ofUser.
        const Held held = holdsAny(recipe, avoided)    ? Held::ofUser
                          : holdsAny(recipe, excluded) ? Held::ofProgram
                                                       : Held::nothing;
        // Stored for recipes of other diets as well, so an id that is absent here is one the
        // catalogue didn't give. It also has to come before the move below, which may empty the
        // recipe.
        m_held.insert(recipe.id, held);
        if (held == Held::nothing && recipe.diets.contains(diet))
            m_recipes->push_back(std::move(recipe));
    }
}

// The reference points into the cache and is good only until look() drops it.
const std::vector<RMRecipe> &MealsService::filteredRecipesForUser()
{
    judge();
    return *m_recipes;
}

bool MealsService::suits(int recipeId)
{
    judge();
    // An unknown recipe can't be judged. It suits only someone whose diet and exclusions would
    // rule out nothing.
    if (!m_held.contains(recipeId))
        return catalogueDiet(m_taste.diet) == catalogueDiet(UserFoodDiet::regular) &&
               m_user.userSettings().excludedIngredientIds(m_data.recipes()).isEmpty();
    return std::any_of(m_recipes->begin(), m_recipes->end(),
                       [recipeId](const RMRecipe &recipe) { return recipe.id == recipeId; });
}

std::optional<bool> MealsService::holdsAvoided(int recipeId)
{
    judge();
    const auto held = m_held.constFind(recipeId);
    // No answer for an unknown recipe. One that is held because of the program alone gives true
    // here and false in holdsDisliked().
    return held == m_held.cend() ? std::nullopt : std::optional(*held != Held::nothing);
}

std::optional<bool> MealsService::holdsDisliked(int recipeId)
{
    judge();
    const auto held = m_held.constFind(recipeId);
    return held == m_held.cend() ? std::nullopt : std::optional(*held == Held::ofUser);
}

bool MealsService::isAnyDisliked()
{
    judge();
    // The iterators stand for the verdicts, not for the recipe ids, so std::find compares the
    // right thing.
    return std::find(m_held.cbegin(), m_held.cend(), Held::ofUser) != m_held.cend();
}

// --- The week

const std::vector<RMMealSchedule> &MealsService::mealsSchedule()
{
    if (!m_schedule)
        m_schedule = plan();
    return *m_schedule;
}

std::vector<RMMealSchedule> MealsService::plan()
{
    Database &database = m_data.personal();
    const QDate today = Clock::today();
    // Past days are read along because their recipes have to rest. Older ones than this count as
    // never planned.
    const auto stored = Records::select<RMMealSchedule>(
        database, where("date >= ? ORDER BY date", RMMealSchedule::dateOf(today.addDays(-restingDays))));
    if (!stored)
        return {};
    const std::vector<RMRecipe> &recipes = filteredRecipesForUser();
    QSet<int> suitable;
    for (const RMRecipe &recipe : recipes)
        suitable.insert(recipe.id);

    const int diet = scheduleDiet(m_taste.diet);
    // A single unsuitable recipe is enough to drop the whole day. An empty day doesn't hold
    // either, so it gets another try.
    const auto holds = [&](const RMMealSchedule &day) {
        const QList<int> ids = day.allRecipeIds();
        return day.foodDiet == diet && day.foodProgram == m_taste.program && !ids.isEmpty() &&
               std::all_of(ids.begin(), ids.end(), [&](int id) { return suitable.contains(id); });
    };
    PlannedDays planned;
    QMap<QDate, RMMealSchedule> days;
    std::vector<qint64> outdated;
    for (const RMMealSchedule &day : *stored) {
        const QDate date = day.day();
        // Past days stay whatever they hold. From today on, a second row for the same date goes,
        // too. Leaving the loop here keeps the recipes of a dropped day out of `planned`, where
        // they would hold themselves back from the new plan.
        if (date >= today && (days.contains(date) || !holds(day))) {
            outdated.push_back(day.rowId);
            continue;
        }
        for (const int id : day.allRecipeIds())
            planned.insert(id, date);
        if (date >= today)
            days.insert(date, day);
    }

    std::vector<RMMealSchedule> week;
    // Removals and new days share one transaction: a failure can't leave the old days removed and
    // the new ones missing.
    const auto written = m_data.write([&]() -> DatabaseResult<> {
        for (const qint64 row : outdated) {
            if (const auto removed = Records::remove<RMMealSchedule>(database, where("rowid = ?", row));
                !removed)
                return removed;
        }
        for (int offset = 0; offset < plannedDays; ++offset) {
            const QDate date = today.addDays(offset);
            if (days.contains(date)) {
                week.push_back(days[date]);
                continue;
            }
            RMMealSchedule day{0, RMMealSchedule::dateOf(date), diet, m_taste.program, {}, {}, {}};
            for (const Slot &slot : slots) {
                for (const RecipeFamily course : slot.courses) {
                    if (const auto id = pick(recipes, slot.meal, course, date, planned)) {
                        (day.*slot.recipes).append(*id);
                        // Entered at once, so that the next course and the following days see it.
                        // A starter chosen for lunch then has distance 0 at dinner and comes again
                        // only if no other starter is farther away.
                        planned.insert(*id, date);
                    }
                }
            }
            // A day without recipes isn't stored, since it wouldn't hold at the next planning. It
            // still joins the week, which keeps its place for that date.
            if (!day.allRecipeIds().isEmpty()) {
                const auto row = Records::insert(database, day);
                if (!row)
                    return tl::unexpected(row.error());
                day.rowId = *row;
            }
            week.push_back(day);
        }
        return {};
    });
    // After a failure the days reached so far are returned all the same; they just aren't kept in
    // the database.
    if (!written)
        qWarning("The meal plan can't be stored: %ls", qUtf16Printable(written.error().message));
    return week;
}

// --- Favourites

QList<int> MealsService::favoriteRecipes() const
{
    QList<int> ids;
    for (const RMFavoriteRecipe &favorite :
         Records::select<RMFavoriteRecipe>(m_data.personal(), where("TRUE ORDER BY rowid"))
             .value_or(std::vector<RMFavoriteRecipe>()))
        ids.append(favorite.recipeId);
    return ids;
}

DatabaseResult<> MealsService::changeFavorites(const std::function<DatabaseResult<>()> &change)
{
    // The property and the signal follow only a successful write, so listeners that read the
    // favourites find the new state.
    return m_data.write(change).map([this] {
        setUserProperty(UserProperty::favoriteRecipesCount, favoriteRecipes().size());
        Q_EMIT favoritesChanged();
    });
}

namespace {

DatabaseResult<> add(Database &database, int recipeId)
{
    return Records::insert(database, RMFavoriteRecipe{.recipeId = recipeId}).map([](qint64) {});
}

DatabaseResult<> remove(Database &database, int recipeId)
{
    return Records::remove<RMFavoriteRecipe>(database, where("recipeId = ?", recipeId));
}

} // namespace

DatabaseResult<> MealsService::toggleFavoriteRecipe(int recipeId, const QString &origin)
{
    // Read before the change, because the event below needs to know how it was.
    const bool isThere = isFavorite(recipeId);
    return changeFavorites([&] {
               return isThere ? remove(m_data.personal(), recipeId) : add(m_data.personal(), recipeId);
           })
        .map([&] {
            if (!isThere)
                track(Event::AddToFavorite{.origin = origin, .type = QStringLiteral("meal")});
        });
}

// Adds those that are missing, or removes all if none is. With 1 and 2 as favourites, toggling 2
// and 3 adds 3; toggling them again removes both.
DatabaseResult<> MealsService::toggleFavoriteRecipes(const QList<int> &recipeIds)
{
    const QList<int> before = favoriteRecipes();
    QList<int> missing;
    for (const int id : recipeIds) {
        // The second test keeps an id that is given twice from being inserted twice.
        if (!before.contains(id) && !missing.contains(id))
            missing.append(id);
    }
    return changeFavorites([&] {
               DatabaseResult<> result;
               for (const int id : missing.isEmpty() ? recipeIds : missing) {
                   if (result)
                       result =
                           missing.isEmpty() ? remove(m_data.personal(), id) : add(m_data.personal(), id);
               }
               return result;
           })
        .map([&] {
            if (!missing.isEmpty())
                track(Event::AddToFavorite{.origin = QStringLiteral("meal"), .type = QStringLiteral("meal")});
        });
}
