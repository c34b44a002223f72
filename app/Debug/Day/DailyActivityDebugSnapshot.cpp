/*
 * Collects the figures of the selected day into one value: body and plan from the health person
 * and the user settings, foods from the food manager. What was eaten is summed once, when the
 * snapshot is made, while needs and shownNeeds are worked out on each call by the same split into
 * grams. The first uses the calculated target and the recommended split, the second what home
 * shows.
 */
#include "DailyActivityDebugSnapshot.h"

#include "Managers/TrackedFoodManager.h"
#include "Models/User/TargetWeight.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"

namespace {

DailyActivityDebugSnapshot::Amounts shared(int calories, const MacroSplit &split)
{
    using Macro = MacroSplit::Macro;
    return {calories, split.grams(Macro::carbs, calories), split.grams(Macro::protein, calories),
            split.grams(Macro::fat, calories)};
}

} // namespace

DailyActivityDebugSnapshot DailyActivityDebugSnapshot::current()
{
    DailyActivityDebugSnapshot day;
    day.selectedDate = HealthKitManager::shared().selectedDate();
    day.calorie = HealthKitPerson::shared().dailyCalorieCalculation();
    const UserAttributes &body = HealthKitPerson::shared().userAttributes();
    // Without a stored start weight the effective weight stands in.
    day.startWeightKg = body.startWeight.value_or(body.effectiveWeight());

    const RMUserSettings settings = UserManager::shared().userSettings();
    day.goal = settings.goalType();
    day.endWeightKg = TargetWeight::of(day.goal, body).end();
    day.split = MacroSplit::recommended(UserManager::shared().goalOfShares());
    day.weeksToGoal = settings.timeToGoal;
    day.shownTarget = HealthKitPerson::shared().dailyCalorieFigures().target;
    day.calorieTargetOverride = settings.calorieTarget;
    day.macroSplitOverride = settings.macroSplitOverride();

    day.trackedFoods =
        TrackedFoodManager::shared().foods(day.selectedDate).value_or(std::vector<RMTrackedFood>());
    // Adds up one nutrient, chosen by a member pointer, times the servings of each food. The
    // fraction is dropped only at the end: 100.6 and 50.5 give 151, not 150.
    const auto sum = [&day](double FoodDescriptor::*amount) {
        double total = 0;
        for (const RMTrackedFood &food : day.trackedFoods)
            total += food.*amount * food.servingMultiplier;
        return int(total);
    };
    day.eaten = {sum(&FoodDescriptor::calories), sum(&FoodDescriptor::carbs), sum(&FoodDescriptor::protein),
                 sum(&FoodDescriptor::fat)};
    return day;
}

DailyActivityDebugSnapshot::Amounts DailyActivityDebugSnapshot::needs() const
{
    return shared(target(), split);
}

DailyActivityDebugSnapshot::Amounts DailyActivityDebugSnapshot::shownNeeds() const
{
    // The user's own split wins over the recommended one; without it only the target can differ
    // from needs().
    return shared(shownTarget, macroSplitOverride.value_or(split));
}
