/*
 * Gathers the user's diary, activity, water and weight, day by day, from the personal database and
 * the health history. Methods that need a gapless row of days first lay out one entry for each day
 * up to today, then place what they read by its distance from the first day. Water, weights and
 * the food journal hold just the days that came with records. What can't be read leaves defaults
 * or an empty list instead of an error, while stepsDays tells missing access apart. Goals and
 * targets are the present ones, also for days long past.
 */
#include "LiveTrendsDataSource.h"

#include "Managers/WeightPlan.h"
#include "Models/Diary/FoodTables.h"
#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DayRecords.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"

#include <algorithm>
#include <cmath>

namespace {

// Finds the entry of a day in a list that has one for each, from `first` on.
template<class Day>
Day *entryOf(const QDate &day, const QDate &first, std::vector<Day> &days)
{
    // The list must hold consecutive days from `first`, since the place is just the distance. With
    // `first` on 1 June, 4 June has place 3. A day before `first` gives a negative place, a day
    // still to come one past the end, and both answer null.
    const qint64 place = first.daysTo(day);
    return place >= 0 && place < qint64(days.size()) ? &days[size_t(place)] : nullptr;
}

// Cuts the range off at today and sets nothing but the date, so a day without records keeps the
// defaults of its type. For 8 to 14 June, asked on 10 June, it holds three days.
template<class Day>
std::vector<Day> daysUpToToday(const QDate &first, const QDate &last)
{
    std::vector<Day> days;
    for (const QDate &date : Dates::days(first, std::min(last, Clock::today()))) {
        days.emplace_back();
        days.back().date = date;
    }
    return days;
}

// What can't be read counts as nothing.
template<class Record>
std::vector<Record> found(DatabaseResult<std::vector<Record>> &&records)
{
    // Moves the list out of the result and hands it over by value, so that a loop can run straight
    // over it.
    return std::move(records).value_or(std::vector<Record>());
}

// See TrendGoals.
std::optional<double> plannedBalance(const RMUserSettings &settings)
{
    constexpr int someWeeks = 8;
    const HealthKitPerson &person = HealthKitPerson::shared();
    // A plan of -700 with a shortfall of 200 ends below as -500. With a shortfall of 900 it ends
    // as 0, since a wish to lose weight must not turn into a surplus.
    const DailyCalorieCalculation plan = person.dailyCalorieCalculation();
    // The present plan changes nothing, yet one over eight weeks would: another weight is wanted,
    // so there is no balance, rather than the 0 that stands for keeping the weight.
    if (plan.calorieDelta == 0 && settings.timeToGoal < 2 &&
        WeightPlan::in(someWeeks).energy.calorieDelta != 0)
        return {};
    if (settings.calorieTarget && plan.calorieDelta != 0) {
        // A target of the user's own changes how fast the weight changes, but no goal leads away from it.
        const DailyCalorieFigures day = person.dailyCalorieFigures();
        // The product is above 0 when both signs agree. For a plan that loses weight, a target of
        // 1800 against needs of 2300 gives -500. A target of 2500 gives 200 and therefore no
        // balance, and neither does one equal to the needs.
        const int balance = day.target - day.needs;
        return balance * plan.calorieDelta > 0 ? std::optional<double>(balance) : std::nullopt;
    }
    // Nobody is asked for a deficit that the plan's own target doesn't allow.
    return plan.calorieDelta < 0 ? std::min(0.0, std::trunc(plan.calorieDelta + plan.shortfall()))
                                 : plan.calorieDelta;
}

} // namespace

TrendGoals LiveTrendsDataSource::goals() const
{
    const HealthKitManager &health = HealthKitManager::shared();
    const HealthKitPerson &person = HealthKitPerson::shared();
    TrendGoals goals;
    goals.calorieTarget = health.dailyCalorieTarget();
    goals.expenditure = person.basalMetabolicRate() + health.dailyCaloriesGoal();
    const RMUserSettings settings = UserManager::shared().userSettings();
    goals.judgesExcess = WeightPlan::judgesExcess();
    goals.balance = plannedBalance(settings);
    // An empty balance compares as less than 0 too, and clearing it again changes nothing. A
    // surplus such as 250 stays.
    if (!goals.judgesExcess && goals.balance <= 0) // beyond it lies too much
        goals.balance.reset();
    goals.steps = health.dailyStepsGoal();
    goals.waterLiters = health.dailyWaterGoal();
    goals.targetWeightKg = person.userAttributes().targetWeight;
    if (const auto &chosen = person.userAttributes().startDate)
        goals.targetChosenOn = chosen->date();
    goals.currentWeightKg = person.userAttributes().weight;
    goals.weightGoal = weightGoalType(settings.goalType(), person.userAttributes());
    goals.body = BodyMeasures::of(person.userAttributes());
    return goals;
}

std::optional<QDate> LiveTrendsDataSource::registrationDate() const
{
    const auto registered = UserManager::shared().user().registrationDate;
    return registered ? std::optional(registered->date()) : std::nullopt;
}

std::vector<NutritionDay> LiveTrendsDataSource::nutritionDays(const QDate &first, const QDate &last) const
{
    auto days = daysUpToToday<NutritionDay>(first, last);
    // Whole records would cost ten times as long.
    const Where range = whereDays(first, last);
    (void)DataManager::shared().personal().query(
        "SELECT date, mealType, calories * servingMultiplier, carbs * servingMultiplier, "
        "protein * servingMultiplier, fat * servingMultiplier FROM RMTrackedFood WHERE " +
            range.sql,
        range.values, [&](SQLite::Statement &row) {
            // A row whose day or meal can't be read is skipped, and the others still count. If the
            // query fails, the days are returned all the same, without what wasn't read.
            QDateTime moment;
            MealType meal{};
            if (!Stored<QDateTime>::read(row.getColumn(0), moment) ||
                !Stored<MealType>::read(row.getColumn(1), meal))
                return;
            // The first food of a meal creates its entry with zeros, later ones add to it, so a
            // meal without foods stays out of the map. The columns must keep the order of the
            // fields in Nutrients: calories, carbs, protein, fat.
            if (NutritionDay *day = entryOf(moment.date(), first, days))
                day->meals[meal] += {row.getColumn(2).getDouble(), row.getColumn(3).getDouble(),
                                     row.getColumn(4).getDouble(), row.getColumn(5).getDouble()};
        });
    return days;
}

std::vector<FoodJournalDay> LiveTrendsDataSource::foodJournal(const QDate &first, const QDate &last) const
{
    Where newestFirst = whereDays(first, last);
    newestFirst.sql += " ORDER BY date DESC, rowid DESC";
    std::vector<FoodJournalDay> journal;
    for (RMTrackedFood &food :
         found(Records::select<RMTrackedFood>(DataManager::shared().personal(), newestFirst))) {
        // Read before the food is moved into the journal below.
        const QDate day = food.date.date();
        // The sorting puts the foods of a day next to each other, so comparing with the last entry
        // is enough. Foods of the 10th, the 10th and the 9th give two entries.
        if (journal.empty() || journal.back().date != day)
            journal.push_back({day, {}});
        journal.back().foods.push_back(std::move(food));
    }
    return journal;
}

std::vector<ExpenditureDay> LiveTrendsDataSource::expenditureDays(const QDate &first, const QDate &last) const
{
    auto days = daysUpToToday<ExpenditureDay>(first, last);
    const int bmr = HealthKitPerson::shared().basalMetabolicRate();
    for (ExpenditureDay &day : days)
        day.bmr = bmr;
    const HealthKitHistory &history = HealthKitHistory::shared();
    for (const DayValue<> &steps : history.stepsPerDay(first, last).data) {
        if (ExpenditureDay *day = entryOf(steps.day, first, days)) {
            // The energy is worked out from the whole steps that are shown, not from the fraction
            // that was cut off.
            day->steps = int(steps.value);
            day->stepsKcal = DailyFacts::energyOfSteps(day->steps);
        }
    }
    for (Workout &workout : found(history.workouts(first, last))) {
        if (ExpenditureDay *day = entryOf(workout.date.date(), first, days))
            day->workouts.push_back(std::move(workout));
    }
    for (ExpenditureDay &day : days) {
        // Workouts that began at the same moment keep the order in which the history gave them.
        std::stable_sort(day.workouts.begin(), day.workouts.end(),
                         [](const Workout &one, const Workout &other) { return one.date > other.date; });
    }
    // Before somebody joined only what was recorded elsewhere is known.
    const QDate joined = registrationDate().value_or(first);
    // Has to come after steps and workouts are filled in, because it asks for the active energy. A
    // day before joining without any ends with a total of 0, so hasValue is false and it doesn't
    // pass for a recorded day. Without a registration date `joined` is `first`, and no day loses
    // its energy at rest.
    for (ExpenditureDay &day : days) {
        if (day.date < joined && day.activeKcal() == 0)
            day.bmr = 0;
    }
    return days;
}

std::vector<BalanceDay> LiveTrendsDataSource::balanceDays(const QDate &first, const QDate &last) const
{
    const HealthKitManager &health = HealthKitManager::shared();
    auto days = daysUpToToday<BalanceDay>(first, last);
    for (BalanceDay &day : days) {
        // Both begin as what is spent without activity. A day with activity on record gets its own
        // `burned` below, and countsUsualNeeds later compares the two.
        day.burned = day.usualNeeds = health.caloriesSpent(0);
        day.intakeTarget = health.dailyCalorieTarget();
        day.isToday = day.date == Clock::today();
    }
    for (const DayValue<int> &activity : HealthKitHistory::shared().caloriesBurnedPerDay(first, last)) {
        if (BalanceDay *day = entryOf(activity.day, first, days))
            day->burned = health.caloriesSpent(activity.value);
    }
    std::map<QDate, std::set<MealType>> meals;
    for (const Meal &meal : found(Meal::fetch(first, last))) {
        const QDate date = meal.date.date();
        BalanceDay *day = entryOf(date, first, days);
        // A meal without energy doesn't count as logged, which matters to loggingState.
        if (!day || meal.calories <= 0)
            continue;
        // Two breakfast rows of 200 and 300 add 500 to what was eaten, but count as one meal
        // logged.
        day->eaten += meal.calories;
        // A day that a flight made longer may have two rows of one meal.
        meals[date].insert(meal.mealType());
        day->mealsLogged = int(meals[date].size());
    }
    return days;
}

std::optional<std::vector<StepsDay>> LiveTrendsDataSource::stepsDays(const QDate &first,
                                                                     const QDate &last) const
{
    const HealthKitHistory &history = HealthKitHistory::shared();
    const auto steps = history.stepsPerDay(first, last);
    // No list at all means that steps may not be read; a list with zeros means that nobody walked.
    if (!steps.hasAccess())
        return {};
    auto days = daysUpToToday<StepsDay>(first, last);
    for (const DayValue<> &count : steps.data) {
        if (StepsDay *day = entryOf(count.day, first, days)) {
            day->steps = int(count.value);
            day->kcal = DailyFacts::energyOfSteps(day->steps);
        }
    }
    for (const DayValue<> &distance : history.distancePerDay(first, last)) {
        StepsDay *day = entryOf(distance.day, first, days);
        // Without a distance above 0 the field stays empty, so that it can be told from a distance
        // of 0 metres.
        if (day && distance.value > 0)
            day->meters = distance.value;
    }
    return days;
}

std::vector<WaterDay> LiveTrendsDataSource::waterDays(const QDate &first, const QDate &last) const
{
    std::vector<WaterDay> days;
    for (const DayValue<> &water : HealthKitHistory::shared().waterPerDay(first, last))
        days.push_back({water.day, water.value});
    return days;
}

std::vector<WeightDay> LiveTrendsDataSource::weightDays(const QDate &first, const QDate &last) const
{
    std::vector<WeightDay> days;
    for (const DayValue<> &weight : HealthKitHistory::shared().weightPerDay(first, last))
        days.push_back({weight.day, weight.value});
    return days;
}

std::vector<WeightDay> LiveTrendsDataSource::weightHistory() const
{
    const QDate today = Clock::today();
    // Five years with today as the last day: on 10 June 2026 they begin on 11 June 2021.
    return weightDays(today.addDays(1).addYears(-5), today);
}
