/*
 * Finds the foods and recipes that fill a KoviPlusReport, from the journal and the meal plan on
 * the device. eatenFoods() merges the journal into one entry per food, addFoods() draws the top
 * foods and the best source of protein from these, and addPlan() adds recipes independently of
 * both. The three write to the standard content only, and leave a part empty when they find
 * nothing for it.
 */
#include "OwnReport.h"

#include "Managers/MealsService.h"
#include "Managers/Trends/TrendDays.h"
#include "WeeklyRecap/Week/Phrases.h"

#include <algorithm>
#include <map>

namespace WeeklyRecap {

namespace {

// A food over the whole week.
struct EatenFood
{
    AIFood food;
    double protein = 0;
    double kcal = 0;
    double mostAtOnce = 0; // kcal in one meal
    bool hasAlcohol = false;
};

QList<EatenFood> eatenFoods(const std::vector<FoodJournalDay> &journal)
{
    QList<EatenFood> foods;
    QHash<QString, qsizetype> places;
    double kcal = 0;
    for (const FoodJournalDay &day : journal) {
        std::map<std::pair<MealType, QString>, double> meals;
        for (const RMTrackedFood &food : day.foods) {
            // Foods without an id are merged by name; the slash keeps such a name apart from an id
            // that is spelled the same.
            const QString key = food.foodId.value_or(u'/' + food.name);
            if (!places.contains(key)) {
                // Keeps an index and not a pointer, since the list may move its storage as it
                // grows.
                places[key] = foods.size();
                const std::optional<FoodVisual> visual = food.visual();
                foods.append(EatenFood{{visual ? visual->emoji : QStringLiteral("🍽️"), food.name, 0, 0}});
            }
            EatenFood &eaten = foods[places[key]];
            ++eaten.food.times;
            eaten.kcal += food.totalCalories();
            eaten.protein += food.totals().protein;
            // Entries of one food in the same meal add up before they are compared: 200 and 150
            // kcal at one lunch make 350. The sums start anew each day, so lunches of two days
            // stay apart.
            eaten.mostAtOnce =
                std::max(eaten.mostAtOnce, meals[{food.mealType, key}] += food.totalCalories());
            eaten.hasAlcohol = eaten.hasAlcohol || food.totals().hasAlcohol();
            kcal += food.totalCalories();
        }
    }
    // Shares have to wait for the loop above, as the total is known only at its end.
    for (EatenFood &eaten : foods)
        eaten.food.share = kcal > 0 ? eaten.kcal / kcal : 0;
    return foods;
}

// Takes the list by value because it sorts and then thins it out. The top foods must be read
// before the removal, which could drop them.
void addFoods(KoviPlusContent &content, QList<EatenFood> foods, double dayGoal)
{
    if (foods.isEmpty())
        return;
    const auto byEnergy = [](const EatenFood &one, const EatenFood &other) { return one.kcal > other.kcal; };
    std::stable_sort(foods.begin(), foods.end(), byEnergy);
    double share = 0;
    for (const EatenFood &eaten : foods.first(std::min<qsizetype>(foods.size(), 3))) {
        // The list is sorted by energy, so after the first food without any, none follows that has
        // some.
        if (eaten.kcal <= 0)
            break;
        content.foods.append(eaten.food);
        share += eaten.food.share;
    }
    if (!content.foods.isEmpty()) {
        // The title gives the share of the listed foods together: 0.2, 0.15 and 0.1 make 45 %.
        content.foodsTitle =
            qtTrId("recap.report.foods", int(content.foods.size())).arg(percentText(std::round(share * 100)));
    }
    // A source of protein is a food that brings a fifth of its energy as that, not one that is eaten a lot.
    // It is to be eaten again, so it leaves half of the day to other foods.
    foods.removeIf([dayGoal](const EatenFood &eaten) {
        // With a goal of 1800 kcal, a food that once brought more than 900 kcal in a single meal
        // is out.
        return eaten.protein <= 0 || eaten.protein * kilocaloriesInAGram.protein < eaten.kcal * 0.2 ||
               eaten.hasAlcohol || eaten.mostAtOnce > dayGoal / 2;
    });
    // On equal protein the first one wins, which after the sorting is the food with more energy.
    const auto best =
        std::max_element(foods.begin(), foods.end(), [](const EatenFood &one, const EatenFood &other) {
            return one.protein < other.protein;
        });
    if (best != foods.end()) {
        content.bestFood = {best->food.emoji, best->food.name,
                            qtTrId("recap.report.bestFood", best->food.times)};
    }
}

// Recipes that the user likes and that suit, up to three; else the main dish of each meal of the next planned
// day.
void addPlan(KoviPlusContent &content)
{
    constexpr qsizetype most = 3;
    if (!MealsService::exists())
        return;
    MealsService &meals = MealsService::shared();
    const std::vector<RMRecipe> &suitable = meals.filteredRecipesForUser();
    // Gives null for a recipe that is not among the suitable ones. The add function below skips
    // null, so callers need no check of their own.
    const auto find = [&](int id) {
        const auto recipe = std::find_if(suitable.begin(), suitable.end(),
                                         [id](const RMRecipe &one) { return one.id == id; });
        return recipe != suitable.end() ? &*recipe : nullptr;
    };
    const auto add = [&](const RMRecipe *recipe) {
        if (recipe && content.plan.size() < most)
            content.plan.append({{}, recipe->name(), {}, {{}, recipe->imageURL()}});
    };
    for (int id : meals.favoriteRecipes())
        add(find(id));
    const bool isSaved = !content.plan.isEmpty();
    if (!isSaved) {
        for (const RMMealSchedule &day : meals.mealsSchedule()) {
            // Checked once per day, so all three meals of a day can add a dish. A day without a
            // suitable dish is passed over for the next.
            if (!content.plan.isEmpty())
                break;
            for (const QList<int> &courses : {day.breakfastRecipes, day.lunchRecipes, day.dinnerRecipes}) {
                const RMRecipe *dish = nullptr;
                for (int id : courses) {
                    const RMRecipe *course = find(id);
                    // The first suitable course stands in until a main dish comes, and a later
                    // main dish replaces an earlier one. Soup, main, dessert gives the main; soup
                    // and dessert give the soup.
                    if (!dish || (course && recipeFamily(course->family) == RecipeFamily::main))
                        dish = course;
                }
                add(dish);
            }
        }
    }
    content.planTitle = isSaved ? qtTrId("recap.report.saved") : qtTrId("recap.report.plan");
    content.planNote = isSaved ? qtTrId("recap.report.saved.note") : qtTrId("recap.report.plan.note");
}

} // namespace

KoviPlusReport ownReport(const std::vector<FoodJournalDay> &journal, double dayGoal)
{
    KoviPlusReport report;
    addFoods(report.standard, eatenFoods(journal), dayGoal);
    addPlan(report.standard);
    return report;
}

} // namespace WeeklyRecap
