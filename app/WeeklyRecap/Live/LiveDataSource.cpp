/*
 * Turns the diary, health records and targets of one week into the Input that a recap is computed
 * from. liveInput() reads seven days through weekFrom(), leaves out those before the user joined,
 * averages the week before for comparison, and then adds goals, weight, best meal, workouts and
 * report. Some steps build on earlier ones: bestMeal() needs the macros, and the report needs the
 * last day's goal. Missing steps and burned energy stay empty optionals instead of zeros, so that
 * "none" and "not known" remain apart. Throughout, weekEnd is the first day after the week, not
 * its last.
 */
#include "LiveDataSource.h"

#include "OwnReport.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Managers/WeightPlan.h"
#include "Models/MockMode.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "WeeklyRecap/Week/Computation.h"
#include "WeeklyRecap/Week/MockProfile.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <cmath>

namespace WeeklyRecap {

namespace {

// A meal counts only if it has calories. The energy shares become percentages, and are left at
// their defaults on a day without energy, where there is nothing to divide.
Day judged(const NutritionDay &eaten)
{
    Day day;
    for (const auto &[meal, totals] : eaten.meals)
        day.meals += totals.calories > 0;
    const Nutrients totals = eaten.totals();
    day.kcal = totals.calories;
    if (day.kcal > 0) {
        const Macros shares = totals.energyShares();
        day.pp = shares.protein * 100;
        day.cp = shares.carbs * 100;
        day.fp = shares.fat * 100;
    }
    return day;
}

// Slots go by distance from the start: the start itself is 0, six days later is 6, and a date
// outside gets a null pointer and is skipped. Days without a record keep a default Day.
std::array<Day, 7> weekFrom(const QDate &start, const TrendsDataSource &source)
{
    std::array<Day, 7> days;
    const auto dayOf = [&](const QDate &date) -> Day * {
        const qint64 i = start.daysTo(date);
        return i >= 0 && i < 7 ? &days[size_t(i)] : nullptr;
    };
    const QDate end = start.addDays(6);
    for (const NutritionDay &eaten : source.nutritionDays(start, end)) {
        if (Day *day = dayOf(eaten.date))
            *day = judged(eaten);
    }
    // Access alone brings no steps: without anything that counts them, all days have none. Workouts count
    // all the same.
    const std::vector<StepsDay> steps = source.stepsDays(start, end).value_or(std::vector<StepsDay>());
    if (std::any_of(steps.begin(), steps.end(), [](const StepsDay &day) { return day.steps > 0; })) {
        for (const StepsDay &walked : steps) {
            if (Day *day = dayOf(walked.date))
                day->steps = walked.steps;
        }
    }
    // Burned energy follows the rule for steps: unless one day has more than zero, it stays unset
    // on all seven. liveInput() relies on this when it takes a week without a single value as one
    // without health data.
    const DaySeries<int> activity = HealthKitHistory::shared().caloriesBurnedPerDay(start, end);
    if (std::none_of(activity.begin(), activity.end(), [](const auto &day) { return day.value > 0; }))
        return days;
    for (const DayValue<int> &burned : activity) {
        if (Day *day = dayOf(burned.day))
            day->burned = burned.value;
    }
    return days;
}

// The mean of what a condition lets pass; none when nothing does.
template<class Value, class Condition>
std::optional<double> mean(const std::array<Day, 7> &days, Value value, Condition counts)
{
    double sum = 0;
    int count = 0;
    for (const Day &day : days) {
        if (counts(day)) {
            sum += value(day);
            ++count;
        }
    }
    return count > 0 ? std::optional(sum / count) : std::nullopt;
}

// A day is complete from two meals on. Without a complete day there is no comparison at all, even
// if steps or burned energy were recorded.
std::optional<LastWeek> averages(const std::array<Day, 7> &days)
{
    const auto isComplete = [](const Day &day) { return day.meals >= 2; };
    const auto hasMacros = [&](const Day &day) { return isComplete(day) && day.pp + day.cp + day.fp > 0; };
    const auto kcal = mean(days, [](const Day &day) { return day.kcal; }, isComplete);
    if (!kcal)
        return {};
    LastWeek last;
    last.kcal = kcal;
    // The protein share is weighted by energy. Both means run over the same days, so the number of
    // days cancels out: 2000 kcal at 20 % and 1000 kcal at 35 % give 75000 / 3000 = 25 %, where a
    // plain mean of the shares would give 27.5 %. The same condition also ensures that protein has
    // a value whenever energy has one.
    const auto energy = mean(days, [](const Day &day) { return day.kcal; }, hasMacros);
    const auto protein = mean(days, [](const Day &day) { return day.kcal * day.pp; }, hasMacros);
    if (energy && *energy > 0)
        last.pp = *protein / *energy;
    last.burned = mean(
        days, [](const Day &day) { return *day.burned; },
        [](const Day &day) { return day.burned.value_or(0) > 0; });
    // Days under 100 steps are left out, so that they don't pull the mean down.
    last.steps = mean(
        days, [](const Day &day) { return *day.steps; },
        [](const Day &day) { return day.steps.value_or(0) >= 100; });
    return last;
}

// Days are counted from weekEnd, so weigh-ins of the week have a negative t. They are sorted into
// three groups: those over 42 days back only feed the earlier target, later ones up to t = 0 form
// the history, and those from t = 0 to 6 give the weight after the week.
WeightInfo weightInfo(const QDate &weekEnd, const DayTargets &targets, const TrendsDataSource &source)
{
    const UserAttributes person = HealthKitPerson::shared().userAttributes();
    const WeightGoalType goal = weightGoalType(settingsGoalType(targets.weightGoal), person);
    WeightInfo weight{.goal = goal == WeightGoalType::maintain ? WeightGoal::maintain
                              : goal == WeightGoalType::gain   ? WeightGoal::gain
                                                               : WeightGoal::loss,
                      .target = targets.weight.value_or(person.effectiveTargetWeight()),
                      .history = {},
                      .stored = person.weight};
    // An older week was lived with the target of then.
    if (person.startDate && person.startDate->date() < weekEnd)
        weight.chosen = int(weekEnd.daysTo(person.startDate->date()));
    const QDate shown = weekEnd.addDays(-42);
    // Reads back to the day the plan was chosen, but at least 42 days and at most five years.
    // Chosen 100 days before, it starts there; 10 days before, it starts at 42; 3000 days before,
    // at 1825.
    const QDate first = std::min(shown, weekEnd.addDays(std::max(weight.chosen, -5 * 365)));
    QList<double> earlier;
    for (const WeightDay &day : source.weightDays(first, weekEnd.addDays(6))) {
        const WeightPoint point{int(weekEnd.daysTo(day.date)), day.kg};
        if (day.date < shown)
            earlier.append(day.kg);
        else if (point.t <= 0)
            weight.history.append(point);
        // Each later weigh-in replaces the one before, so the last one read stays. One at t = 0 is
        // in the history as well.
        if (point.t >= 0)
            weight.after = point;
    }
    weight.body = BodyMeasures::of(person);
    // Another target was chosen since: the week is judged from where it began.
    if (targets.weight && targets.weight != person.targetWeight && !weight.history.isEmpty())
        weight.body.startWeight = weight.history.constFirst().v;
    // The start weight heads the list, so it has to be settled by the lines above before this
    // runs.
    weight.before = targetOf(weight).after(QList<double>{weight.body.startWeight} + earlier);
    const WeightPlan plan = WeightPlan::stored();
    weight.isPlanFollowed = plan.isFollowed();
    weight.ownEnergy = plan.energy.target(plan.ownTarget);
    weight.energyToKeep = plan.energy.target();
    return weight;
}

// Each weigh-in moves the target by a few kilocalories; that is no other plan.
bool isOtherPlan(const DayTargets &one, const DayTargets &other)
{
    // A difference of exactly 50 kcal is still the same plan: 2000 against 2050 is, 2000 against
    // 2051 is not. For the shares any difference counts.
    constexpr int more = 50;
    return std::abs(one.calories - other.calories) > more || one.proteinPercent != other.proteinPercent ||
           one.carbsPercent != other.carbsPercent;
}

// Groups the single workouts by name, sums their number and energy, and sorts by energy. Equal
// energy falls back to the name, which keeps the order stable between calls.
QList<Workout> workouts(const QDate &first, const QDate &last)
{
    QList<Workout> groups;
    for (const ::Workout &workout :
         HealthKitHistory::shared().workouts(first, last).value_or(std::vector<::Workout>())) {
        // Without a session name the kind of activity names the group. With one, the app it came
        // from does, or else the name stays empty, and all such workouts share one group.
        const QString name = !workout.sessionName  ? KoviKit::localizedName(workout.workoutActivityType())
                             : workout.originApp() ? ::name(WorkoutOrigin::koviApp(*workout.originApp()))
                                                   : QString();
        auto group =
            std::find_if(groups.begin(), groups.end(), [&](const Workout &one) { return one.name == name; });
        // Inserting may move the list's storage, so the iterator has to be taken anew from the
        // result.
        if (group == groups.end())
            group = groups.insert(groups.end(), {name, 0, 0});
        ++group->count;
        // Each workout is cut to whole kilocalories before it is added: 99.7 and 50.6 add up to
        // 149.
        group->kcal += int(workout.calories);
    }
    std::sort(groups.begin(), groups.end(), [](const Workout &one, const Workout &other) {
        return one.kcal != other.kcal ? one.kcal > other.kcal : one.name < other.name;
    });
    return groups;
}

} // namespace

// Foods are gathered by day and meal type, and each such meal is judged as a whole. Besides the
// limits on energy and alcohol, it needs at least 20 % of its energy from protein and at most 40 %
// from fat; without such a meal the result is empty. The grouped pointers refer into the journal,
// which must stay unchanged meanwhile.
std::optional<BestMeal> bestMeal(const std::vector<FoodJournalDay> &journal, const MacroTargets &targets)
{
    std::optional<BestMeal> best;
    double bestScore = 0;
    for (auto day = journal.rbegin(); day != journal.rend(); ++day) {
        std::map<MealType, std::vector<const RMTrackedFood *>> meals;
        for (const RMTrackedFood &food : day->foods)
            meals[food.mealType].push_back(&food);
        for (const auto &[type, foods] : meals) {
            Nutrients meal;
            bool hasAlcohol = false;
            for (const RMTrackedFood *food : foods) {
                meal += food->totals();
                hasAlcohol = hasAlcohol || food->totals().hasAlcohol();
            }
            if (hasAlcohol) // nobody is told to have it again
                continue;
            // This also keeps the divisions below from meeting a meal of zero calories.
            if (meal.calories < 300 || meal.calories > 900)
                continue;
            const Macros energy = meal.energy();
            const double protein = energy.protein / meal.calories * 100;
            const double fat = energy.fat / meal.calories * 100;
            if (protein < 20 || fat > 40)
                continue;
            // The sum of the three distances in percentage points, lower being better. With
            // targets of 30, 40 and 30, a meal of 35, 35 and 30 scores 5 + 5 + 0 = 10.
            const double score = std::abs(protein - targets.p) +
                                 std::abs(energy.carbs / meal.calories * 100 - targets.c) +
                                 std::abs(fat - targets.f);
            // A tie keeps the meal that was met first, so the backward walk through the journal
            // decides between equal ones.
            if (best && score >= bestScore)
                continue;

            bestScore = score;
            // The meal is named after its food with the most calories, while the picture comes
            // from the first food that has one. No group is empty, so there is always a largest.
            const auto largest = std::max_element(foods.begin(), foods.end(),
                                                  [](const RMTrackedFood *one, const RMTrackedFood *other) {
                                                      return one->totalCalories() < other->totalCalories();
                                                  });
            const auto pictured = std::find_if(foods.begin(), foods.end(), [](const RMTrackedFood *food) {
                return !food->imageURL.isEmpty();
            });
            best = BestMeal{{std::round(meal.calories), std::round(meal.carbs), std::round(meal.protein),
                             std::round(meal.fat)},
                            (*largest)->name,
                            {{}, pictured == foods.end() ? QUrl() : (*pictured)->imageURL}};
        }
    }
    return best;
}

int loggedDays(const QDate &first, const QDate &last)
{
    const std::vector<NutritionDay> days = LiveTrendsDataSource().nutritionDays(first, last);
    return int(
        std::count_if(days.begin(), days.end(), [](const NutritionDay &day) { return day.hasValue(); }));
}

// The day itself is excluded, as the limit is its first moment. Several meals of a day leave one
// date, and a read without a result gives an empty set.
std::set<QDate> loggedDaysBefore(const QDate &end)
{
    const auto meals = DataPersistenceManager::shared().rows<Meal>(
        where("calories > 0 AND date < ?", LocalTime::startOf(end)));
    std::set<QDate> days;
    for (const Meal &meal : meals.value_or(std::vector<Meal>()))
        days.insert(meal.date.date());
    return days;
}

Input liveInput(const QDate &weekStart)
{
    const LiveTrendsDataSource source;
    const QDate weekEnd = weekStart.addDays(7);
    const std::array<Day, 7> days = weekFrom(weekStart, source);
    const std::vector<FoodJournalDay> journal = source.foodJournal(weekStart, weekEnd.addDays(-1));

    Input input;
    input.weekStart = weekStart;
    std::optional<QDate> joined = source.registrationDate();
    // Whoever joined in this week and logged earlier days of it, too, began with them: so home counts them.
    const auto begin = std::ranges::find_if(days, [](const Day &day) { return day.meals > 0; });
    // Someone who joined on the fourth day but logged food for the second begins with the second.
    // A joining date before the first logged day stays as it is.
    if (joined && *joined < weekEnd && begin != days.end())
        joined = std::min(*joined, weekStart.addDays(begin - days.begin()));
    // Days before joining stay empty, and joinedIndex moves along until the first day that counts.
    // Joined on the third day, it is set to 1, then 2, and stays there. If even the seventh day is
    // too early, the week has no joining day and all its days stay empty.
    for (int i = 0; i < 7; ++i) {
        if (!joined || *joined <= weekStart.addDays(i))
            input.days[size_t(i)] = days[size_t(i)];
        else if (i < 6)
            input.joinedIndex = i + 1;
        else
            input.joinedIndex.reset(); // only after this week
    }
    input.last = averages(weekFrom(weekStart.addDays(-7), source));
    // Each day keeps the target that it had, and the week the plan with which it ended.
    const HealthKitManager &health = HealthKitManager::shared();
    const DayTargets targets = health.targetsOn(weekEnd.addDays(-1));
    // Compares the plan at the end of the week with that of the evening before it began, so a
    // change within the week counts.
    input.goalChanged = isOtherPlan(targets, health.targetsOn(weekStart.addDays(-1)));
    input.goals.emplace();
    for (int i = 0; i < 7; ++i) {
        // A day without a target is taken as 1800 kcal, so each goal is above zero.
        const int target = health.targetsOn(weekStart.addDays(i)).calories;
        (*input.goals)[size_t(i)] = target > 0 ? target : 1800;
    }
    input.weight = weightInfo(weekEnd, targets, source);
    input.macros = MacroTargets{double(targets.proteinPercent), double(targets.carbsPercent),
                                double(targets.fatPercent)};
    input.best = bestMeal(journal, *input.macros);
    input.workouts = workouts(weekStart, weekEnd.addDays(-1));
    input.noHealth =
        std::none_of(days.begin(), days.end(), [](const Day &day) { return day.burned.has_value(); });
    // Nothing on this system counts steps that access could bring.
    input.canConnectHealth = false;
    input.understandsPhotos = NutritionInfosManager::shared().foodAnalysis.understandsPhotos();

    const MockProfile *profile = MockProfile::find(MockMode::activeProfileID);
    // The report is deferred: ownReport() runs when the result is first asked for, in the thread
    // that asks, and not at all if nobody does. std::async keeps its own copies of the journal and
    // the goal, so they outlive this function. As a shared future, copies of the input share one
    // result.
    input.koviPlus = profile
                         ? profile->week.koviPlus
                         : std::async(std::launch::deferred, ownReport, journal, input.goals->back()).share();
    return input;
}

} // namespace WeeklyRecap
