// The energy figures of the bridge and the goals it recommends.
#include "HealthKitManager.h"

#include "TovuUtils/Dates.h"

#include <cmath>

namespace {

// A body that nobody has gives figures that no whole number holds.
std::optional<int> whole(double value)
{
    // Has to come before the cast, because converting NaN, infinity or a number beyond the range
    // of int is undefined. The cast itself cuts off the fraction: 1999.9 becomes 1999.
    if (!std::isfinite(value) || std::abs(value) > 1e9)
        return {};
    return int(value);
}

} // namespace

void HealthKitManager::publishStepsGoal()
{
    constexpr int standard = 8000;
    set(m_dailyStepsGoal, dailyTargetOverrides().stepsGoal.value_or(standard),
        &HealthKitManager::dailyStepsGoalChanged);
}

void HealthKitManager::publishWaterGoal()
{
    set(m_dailyWaterGoal, dailyTargetOverrides().waterGoalLiters.value_or(recommendedWaterGoalLiters()),
        &HealthKitManager::dailyWaterGoalChanged);
}

void HealthKitManager::refreshCaloriesBurned()
{
    publishCalorieGoals();
    publishCaloriesBurned();
}

void HealthKitManager::publishCaloriesBurned()
{
    if (const auto burned = caloriesBurned(m_selectedDate))
        set(m_dailyCalories, *burned, &HealthKitManager::dailyCaloriesChanged);
}

void HealthKitManager::publishCalorieGoals()
{
    // The user's own goal goes first, then the recommendation, and 0 when the recommendation has
    // no usable number.
    const std::optional<int> goal = dailyTargetOverrides().caloriesBurnedGoal;
    set(m_dailyCaloriesGoal, goal ? *goal : recommendedCaloriesBurnedGoal().value_or(0),
        &HealthKitManager::dailyCaloriesGoalChanged);

    const DailyCalorieCalculation calculation = dailyCalorieCalculation();
    const std::optional<int> wanted = dailyTargetOverrides().calorieTarget;
    // A wish is lifted to the floor: 900 wanted over a floor of 1200 gives 1200. Without a wish
    // the calculation's own target counts.
    const double target = wanted ? std::max(calculation.floor(), double(*wanted)) : calculation.target();
    // The last figure tells how far the target lies above the uncapped one: 1200 against 1000
    // gives 200, and 1200 against 1300 gives 0.
    const CalorieFigures figures{whole(calculation.bmr()).value_or(0), whole(calculation.needs()).value_or(0),
                                 whole(target).value_or(0),
                                 whole(std::max(0.0, target - calculation.uncapped())).value_or(0)};
    set(m_calorieFigures, figures, &HealthKitManager::calorieFiguresChanged);
}

DailyCalorieCalculation HealthKitManager::dailyCalorieCalculation() const
{
    const UserAttributes &person = m_userAttributes;
    // Without a birth date the calculation assumes an age of 30.
    return {person.genderOrDefault(), person.effectiveWeight(),
            person.effectiveHeight(), person.birthDate ? Dates::age(person.birthDate->date()) : 30,
            person.userActivity(),    calorieGoalDelta()};
}

int HealthKitManager::basalMetabolicRate() const
{
    return whole(dailyCalorieCalculation().bmr()).value_or(0);
}

std::optional<int> HealthKitManager::recommendedCaloriesBurnedGoal() const
{
    // Both tables are indexed by the numeric value of the enumerator, so their order must follow
    // the enums, and a new enumerator needs an entry here.
    static constexpr double bySex[] = {1.083, 0.963, 1.0};
    static constexpr double byActivity[] = {0.25, 0.3, 0.35, 0.4};
    const DailyCalorieCalculation person = dailyCalorieCalculation();
    // An age of 0 makes the negative power infinite; whole() turns that into no value, which
    // publishCalorieGoals() shows as 0.
    return whole(bySex[int(person.gender)] * std::pow(person.weightKg, 0.48) *
                 std::sqrt(person.heightCm / 100) * std::pow(person.age, -0.13) * 1000 / 4.1855 *
                 byActivity[int(person.activity)]);
}

double HealthKitManager::recommendedWaterGoalLiters() const
{
    // 70 kg gives 2.1 litres; below about 33 kg the minimum of one litre holds.
    return std::max(1.0, m_userAttributes.effectiveWeight() * 0.03);
}

double HealthKitManager::workoutCalories(WorkoutActivityType activity, double duration) const
{
    // The bracket is kilocalories per minute and the duration is in seconds, hence the 60. An
    // equivalent of 8 at 70 kg gives 9.8 a minute, so 1800 seconds come to 294.
    return duration * (metabolicEquivalent(activity) * 3.5 * m_userAttributes.effectiveWeight() / 200) / 60;
}

std::optional<int> HealthKitManager::daysToTargetWeight(bool fasterPace) const
{
    const double current = m_userAttributes.effectiveWeight();
    const double target = m_userAttributes.effectiveTargetWeight();
    const double height = m_userAttributes.effectiveHeight() / 100;
    if (current > target) {
        // The weekly loss grows with the body mass index. 86 kg at 2 m is an index of 21.5, so the
        // slower pace is 0.45 kg a week, and 9 kg take about 140 days.
        const double kilogramsAWeek = (fasterPace ? 0.5 : 0.45) * (current / (height * height)) / 21.5;
        return whole((current - target) / kilogramsAWeek * 7);
    }
    // Gaining is reckoned per day: 60 kg at the slower pace gains 0.028 kg, so 2.8 kg take about
    // 100 days. Equal weights give 0.
    return whole((target - current) / (current * (fasterPace ? 1.5 : 1.4) / 3000));
}
