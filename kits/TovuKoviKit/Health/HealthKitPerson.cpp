/*
 * Keeps a copy of the user's stored attributes and derives the daily plan from it: energy, water,
 * steps and the time to the target weight. Changes go to the database first, and the copy follows
 * through publishUserAttributes() after the commit, which signals when it differs.
 * dailyCalorieCalculation() gathers the body's figures for the energy methods, and dayTargets()
 * puts the results together with the user's own overrides. While isLost() holds, the energy
 * figures reckoned from the body are withheld and only the user's own target stands.
 */
#include "HealthKitPerson.h"

#include "DailyFacts.h"

#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <cmath>

namespace {

// A body that nobody has gives figures that no whole number holds.
std::optional<int> whole(double value)
{
    // The cast below is undefined for NaN, infinity and numbers that int can't hold, so these
    // leave as no value.
    if (!std::isfinite(value) || std::abs(value) > 1e9)
        return {};
    return int(value);
}

} // namespace

namespace {

// Who answered nothing is new on the day of the first use, not on each day until the first answer.
UserAttributes somebodyNew()
{
    UserAttributes person;
    // The first fallback covers a failed read, the second a first use that was never noted; both
    // end at the present moment.
    person.creationDate = AppUsage::firstUseDate().value_or(std::nullopt).value_or(Clock::now());
    return person;
}

} // namespace

HealthKitPerson::HealthKitPerson(DataPersistenceManager &records) : m_records(records)
{
    // Fills the copy at once, so the figures can be asked for as soon as the object exists.
    publishUserAttributes();
}

void HealthKitPerson::publishUserAttributes()
{
    const auto stored = m_records.fetchUserAttributes();
    // A failed read keeps the last known attributes. It differs from a successful read that finds
    // nobody, which gives somebodyNew().
    if (!stored)
        return;
    const UserAttributes attributes = stored->value_or(somebodyNew());
    if (attributes == m_userAttributes)
        return;
    m_userAttributes = attributes;
    Q_EMIT userAttributesChanged();
}

DatabaseResult<> HealthKitPerson::updateUserAttributes(const std::function<void(UserAttributes &)> &change)
{
    return m_records.write([&] {
        // The change is applied to what is stored at this moment and not to m_userAttributes, so
        // an outdated copy can't overwrite newer fields.
        return m_records.fetchUserAttributes().and_then([&](const std::optional<UserAttributes> &stored) {
            UserAttributes attributes = stored.value_or(somebodyNew());
            change(attributes);
            // Put off until after the commit, so that listeners aren't told of attributes whose
            // saving may still fail.
            m_records.afterCommit([this] { publishUserAttributes(); });
            return m_records.save(attributes);
        });
    });
}

DailyCalorieCalculation HealthKitPerson::dailyCalorieCalculation() const
{
    const UserAttributes &person = m_userAttributes;
    // An unknown birth date counts as an age of 30.
    return {person.genderOrDefault(), person.effectiveWeight(),
            person.effectiveHeight(), person.birthDate ? Dates::age(person.birthDate->date()) : 30,
            person.userActivity(),    calorieGoalDelta(),
            wouldLessHarm()};
}

double HealthKitPerson::dailyCalorieTarget() const
{
    const std::optional<int> wanted = dailyTargetOverrides().calorieTarget;
    // While lost, only the user's own wish counts, or 0 without one. Otherwise the wish goes into
    // the calculation, which settles the final target.
    return isLost() ? wanted.value_or(0) : dailyCalorieCalculation().target(wanted);
}

DailyCalorieFigures HealthKitPerson::dailyCalorieFigures() const
{
    const DailyCalorieCalculation calculation = dailyCalorieCalculation();
    const double target = dailyCalorieTarget();
    if (isLost())
        return {0, 0, whole(target).value_or(0), 0};
    // The shortfall is what the target adds to the uncapped figure: 1500 against 1350 gives 150,
    // and it never drops below 0.
    return {whole(calculation.bmr()).value_or(0), whole(calculation.needs()).value_or(0),
            whole(target).value_or(0), whole(std::max(0.0, target - calculation.uncapped())).value_or(0)};
}

DayTargets HealthKitPerson::dayTargets() const
{
    const DailyTargetOverrides own = dailyTargetOverrides();
    DayTargets targets;
    targets.date = LocalTime::startOf(Clock::today());
    targets.calories = dailyCalorieFigures().target;
    targets.caloriesBurned = own.caloriesBurnedGoal.value_or(recommendedCaloriesBurnedGoal().value_or(0));
    targets.steps = own.stepsGoal.value_or(DailyFacts::recommendedSteps);
    targets.water = own.waterGoalLiters.value_or(recommendedWaterGoalLiters());
    targets.weight = m_userAttributes.targetWeight;
    // Runs last, so the callback sees the finished targets and what it sets isn't overwritten
    // here.
    if (completeTargets)
        completeTargets(targets);
    return targets;
}

int HealthKitPerson::basalMetabolicRate() const
{
    return isLost() ? 0 : whole(dailyCalorieCalculation().bmr()).value_or(0);
}

std::optional<int> HealthKitPerson::recommendedCaloriesBurnedGoal() const
{
    // The enumerators' numeric values are the indexes, so both tables must keep the order of their
    // enums.
    static constexpr double bySex[] = {1.083, 0.963, 1.0};
    static constexpr double byActivity[] = {0.25, 0.3, 0.35, 0.4};
    // No value rather than 0, which leaves the choice to the caller; dayTargets() makes it 0
    // unless the user set a goal.
    if (isLost())
        return {};
    const DailyCalorieCalculation person = dailyCalorieCalculation();
    return whole(bySex[int(person.gender)] * std::pow(person.weightKg, 0.48) *
                 std::sqrt(person.heightCm / 100) * std::pow(person.age, -0.13) * 1000 / 4.1855 *
                 byActivity[int(person.activity)]);
}

double HealthKitPerson::recommendedWaterGoalLiters() const
{
    return DailyFacts::recommendedWaterLiters(m_userAttributes.effectiveWeight());
}

double HealthKitPerson::workoutCalories(WorkoutActivityType activity, double duration) const
{
    // Kilocalories per minute times seconds, divided by 60. An equivalent of 4 at 80 kg is 5.6 a
    // minute, so 600 seconds give 56.
    return duration * (metabolicEquivalent(activity) * 3.5 * m_userAttributes.effectiveWeight() / 200) / 60;
}

std::optional<int> HealthKitPerson::daysToTargetWeight(bool fasterPace) const
{
    const double current = m_userAttributes.effectiveWeight();
    const double target = m_userAttributes.effectiveTargetWeight();
    const double height = m_userAttributes.effectiveHeight() / 100;
    if (current > target) {
        // At 172 kg and 2 m the index is 43, so the faster pace loses 1 kg a week and 7 kg take 49
        // days. The pace is fixed at the current weight and isn't lowered along the way.
        const double kilogramsAWeek = (fasterPace ? 0.5 : 0.45) * (current / (height * height)) / 21.5;
        return whole((current - target) / kilogramsAWeek * 7);
    }
    // At 75 kg the faster pace gains 0.0375 kg a day, so 3 kg take about 80 days. A current weight
    // of 0 divides by zero, and whole() then returns no value.
    return whole((target - current) / (current * (fasterPace ? 1.5 : 1.4) / 3000));
}
