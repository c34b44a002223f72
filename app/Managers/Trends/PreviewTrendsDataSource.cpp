/*
 * Makes up the trend records from fixed tables of seven values, so the same range, `today` and
 * settings give the same days. Most methods go through sampleDays, which hands a function each day
 * with its place in the cycle and stops at `today`. Balance days take what was eaten from
 * nutritionDays, so the two agree. Days listed in emptyDayIndexes have no food in nutrition,
 * balance and journal alike. The history of weights stands apart, as a list given from outside or
 * a straight line.
 */
#include "PreviewTrendsDataSource.h"

#include "TovuKoviKit/Health/DailyFacts.h"
#include "TovuUtils/Dates.h"
#include "system/Time/LocalTime.h"

#include <algorithm>
#include <array>

namespace {

// These tables are read with the same place, from 0 to 6, so one column describes one day and each
// needs seven values.
constexpr std::array<double, 7> carbs{210, 240, 190, 205, 260, 230, 150};
constexpr std::array<double, 7> protein{95, 88, 110, 90, 84, 102, 70};
constexpr std::array<double, 7> fat{62, 70, 58, 66, 81, 64, 40};
constexpr std::array<int, 7> active{620, 270, 540, 210, 710, 330, 480};
constexpr std::array<int, 7> steps{9200, 8900, 6400, 7100, 11300, 10900, 5200};
constexpr std::array<double, 7> water{1.8, 2.2, 1.5, 2, 2.4, 1.25, 0.9};
constexpr std::array<double, 7> weights{74.1, 0, 73.9, 73.8, 73.9, 73.7, 73.6}; // 0: not weighed
constexpr int bmr = 1480;

struct SampleFood
{
    MealType meal;
    const char *name;
    const char *portion;
    double grams;
    double kcal;
    int hour;
};
// Ordered from morning to evening; foodJournal walks it backwards to get the newest first.
constexpr std::array<SampleFood, 5> foods{{
    {MealType::breakfast, "Scrambled eggs with rice", "g", 200, 390, 8},
    {MealType::lunch, "Chakchouka with feta", "bowl", 350, 520, 11},
    {MealType::snack, "Banana", "medium", 118, 105, 14},
    {MealType::snack, "Almonds & blueberry skyr", "cup", 180, 240, 17},
    {MealType::dinner, "Lemon chickpeas bowl", "serving", 400, 610, 20},
}};

// A record for each day of the range up to today, made from the day and its place in the cycle.
template<class Make>
auto sampleDays(const QDate &first, const QDate &last, const QDate &today, Make make)
{
    // The kind of record is whatever `make` returns. It is called once for each day, in order,
    // which balanceDays relies on.
    std::vector<decltype(make(size_t(), QDate()))> days;
    size_t place = 0;
    // The eighth day has place 0 again, whatever its weekday.
    for (const QDate &day : Dates::days(first, std::min(last, today)))
        days.push_back(make(place++ % 7, day));
    return days;
}

} // namespace

std::vector<NutritionDay> PreviewTrendsDataSource::nutritionDays(const QDate &first, const QDate &last) const
{
    static constexpr std::array<std::pair<MealType, double>, 4> shares{{{MealType::breakfast, 0.25},
                                                                        {MealType::lunch, 0.35},
                                                                        {MealType::dinner, 0.3},
                                                                        {MealType::snack, 0.1}}};
    return sampleDays(first, last, today, [this](size_t place, const QDate &day) {
        NutritionDay nutrition{day, {}};
        // With the default of 3 this is the fourth day asked for, then the eleventh. Its meals
        // stay empty, so hasValue is false.
        if (emptyDayIndexes.contains(int(place)))
            return nutrition;
        Nutrients eaten{0, carbs[place], protein[place], fat[place]};
        // Calories follow from the macronutrients instead of a table, so the figures of a day
        // can't contradict each other.
        eaten.calories = eaten.energy().sum();
        // The shares add up to 1, so totals gives the whole day back. Of 210 g of carbs, breakfast
        // gets 52.5, lunch 73.5, dinner 63 and the snack 21.
        for (const auto &[meal, share] : shares)
            nutrition.meals[meal] = eaten * share;
        return nutrition;
    });
}

std::vector<ExpenditureDay> PreviewTrendsDataSource::expenditureDays(const QDate &first,
                                                                     const QDate &last) const
{
    return sampleDays(first, last, today, [](size_t place, const QDate &day) {
        ExpenditureDay spent{day, bmr, steps[place], DailyFacts::energyOfSteps(steps[place]), {}};
        if (place % 2 == 0) {
            Workout strength(WorkoutActivityType::traditionalStrengthTraining, WorkoutOrigin::healthKit(),
                             LocalTime::at(day, QTime(12, 0)), {}, false);
            strength.duration = 45 * 60;
            // The workout takes what the steps leave of the day's activity, so both together make
            // the value in the table. Of 620 kcal, steps worth 400 would leave 220.
            strength.calories = active[place] - spent.stepsKcal;
            spent.workouts.push_back(strength);
        }
        return spent;
    });
}

std::vector<BalanceDay> PreviewTrendsDataSource::balanceDays(const QDate &first, const QDate &last) const
{
    const std::vector<NutritionDay> nutrition = nutritionDays(first, last);
    // Runs along with the days below. It stays in step because both lists come from the same range
    // and each call takes exactly one entry.
    auto eaten = nutrition.begin();
    return sampleDays(first, last, today, [&](size_t place, const QDate &day) {
        const NutritionDay &meals = *eaten++;
        // Filled by position, in the order of the fields. The first place burns 620 + 1480 = 2100
        // kcal; usualNeeds is left at 0, so countsUsualNeeds is false.
        return BalanceDay{day,
                          meals.value(),
                          double(active[place] + bmr),
                          int(meals.meals.size()),
                          goalsValue.calorieTarget,
                          day == today};
    });
}

std::optional<std::vector<StepsDay>> PreviewTrendsDataSource::stepsDays(const QDate &first,
                                                                        const QDate &last) const
{
    if (!hasStepsAccess)
        return {};
    return sampleDays(first, last, today, [](size_t place, const QDate &day) {
        // Counts 0.75 m for a step: 9200 steps make 6900 m.
        return StepsDay{day, steps[place], DailyFacts::energyOfSteps(steps[place]), steps[place] * 0.75};
    });
}

std::vector<WaterDay> PreviewTrendsDataSource::waterDays(const QDate &first, const QDate &last) const
{
    return sampleDays(first, last, today,
                      [](size_t place, const QDate &day) { return WaterDay{day, water[place]}; });
}

std::vector<WeightDay> PreviewTrendsDataSource::weightDays(const QDate &first, const QDate &last) const
{
    auto days = sampleDays(first, last, today,
                           [](size_t place, const QDate &day) { return WeightDay{day, weights[place]}; });
    // Drops the days with weight 0, as somebody who didn't weigh themselves has no record. Seven
    // days give six weights.
    std::erase_if(days, [](const WeightDay &day) { return !day.hasValue(); });
    return days;
}

std::vector<FoodJournalDay> PreviewTrendsDataSource::foodJournal(const QDate &first, const QDate &last) const
{
    auto journal = sampleDays(first, last, today, [this](size_t place, const QDate &day) {
        FoodJournalDay eaten{day, {}};
        if (emptyDayIndexes.contains(int(place)))
            return eaten;
        for (auto sample = foods.rbegin(); sample != foods.rend(); ++sample) {
            RMTrackedFood food;
            // Numbers the foods from 1, dinner first, and starts again on each day, so an id is
            // unique only within its day.
            food.rowId = qint64(eaten.foods.size()) + 1;
            food.date = LocalTime::at(day, QTime(sample->hour, 0));
            food.mealType = sample->meal;
            food.name = QLatin1StringView(sample->name);
            food.measurementDescription = QLatin1StringView(sample->portion);
            food.servingAmount = sample->grams;
            food.calories = sample->kcal;
            eaten.foods.push_back(food);
        }
        return eaten;
    });
    std::erase_if(journal, [](const FoodJournalDay &day) { return day.foods.empty(); });
    // The days were made oldest first, but a journal begins with the newest, as the live one does.
    std::reverse(journal.begin(), journal.end());
    return journal;
}

std::vector<WeightDay> PreviewTrendsDataSource::weightHistory() const
{
    // A list that was set wins even if it is empty, which shows somebody who never weighed
    // themselves.
    if (weightHistoryValue)
        return *weightHistoryValue;
    std::vector<WeightDay> history;
    // One weight a week, the last one today: from 76 kg 63 days ago down to 76 - 0.27 * 9 = 73.57
    // kg.
    for (int week = 0; week < 10; ++week)
        history.push_back({today.addDays(7 * (week - 9)), 76 - 0.27 * week});
    return history;
}
