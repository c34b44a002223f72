/*
 * Keeps the stored goals of a day in step with what is recorded for it. Signals about health data,
 * targets and permission lead to evaluate, which takes the goal types of the day, works out each
 * goal from its value and target, and writes those that differ from the stored ones. goalsChanged
 * follows the commit. Which types a day has depends on three dates that occasions() reads anew, so
 * storing the first steps can change the list for later days too. The statistics and the
 * celebrations only look at what is stored.
 */
#include "GoalsManager.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuUtils/Dates.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

namespace {

std::optional<Goal> find(const std::vector<Goal> &goals, GoalType type)
{
    const QString text = rawText(type);
    const auto found =
        std::find_if(goals.begin(), goals.end(), [&](const Goal &goal) { return goal.type == text; });
    return found == goals.end() ? std::nullopt : std::optional(*found);
}

} // namespace

GoalsManager::GoalsManager(DataPersistenceManager &records, HealthKitManager &health, QObject *parent)
    : QObject(parent), m_records(records), m_health(health)
{
    connect(&HealthKitHistory::shared(), &HealthKitHistory::daysChanged, this,
            [this](const QList<QDate> &days) {
                // Read before the write below, which may store an earlier first day of steps; the
                // two are compared afterwards.
                const QDate knownSteps = occasions().firstStepsDay;
                // Together: an import brings the days of years.
                (void)m_records.write([&]() -> DatabaseResult<> {
                    for (const QDate &day : days) {
                        // This covers the weight goal when the day itself begins the week. With
                        // weeks from Monday, a weigh-in on Wednesday needs the second call, for
                        // Monday.
                        evaluate(day, day);
                        // A weigh-in counts for its whole week, whose first day has the goal.
                        if (const QDate week = Dates::startOfWeek(day); week != day)
                            evaluate(week, {GoalType::weight});
                    }
                    return {};
                });
                // Each day since the first steps has them as a goal.
                const QDate steps = occasions().firstStepsDay;
                // Only days whose list of goals has grown are announced. If steps were known since
                // the 10th and an import brings some for the 3rd, these are the 3rd to the 9th; if
                // none were known, all days up to today.
                const QDate end = knownSteps.isValid() ? knownSteps : Clock::today().addDays(1);
                for (QDate day = steps; day.isValid() && day < end; day = day.addDays(1))
                    Q_EMIT goalsChanged(day);
            });
    // Today alone, because a new target must not reach the days that are over.
    const auto evaluateToday = [this] { evaluate(Clock::today(), Clock::today()); };
    connect(&m_health, &HealthKitManager::dailyWaterGoalChanged, this, evaluateToday);
    connect(&m_health, &HealthKitManager::dailyStepsGoalChanged, this, evaluateToday);
    connect(&m_health, &HealthKitManager::dailyCaloriesGoalChanged, this, evaluateToday);
    connect(&HealthKitAccess::shared(), &HealthKitAccess::permissionStatusChanged, this,
            [this] { evaluate(occasions().firstDay, {GoalType::health}); });
}

// A date that can't be read stays invalid, which goalTypes takes as never. The first day of steps
// comes from the stored goals and not from the health history, so a steps goal has to be stored
// before later days list it.
GoalsManager::Occasions GoalsManager::occasions() const
{
    Occasions occasions;
    const auto mindful = m_records.rows<AppUsage>(where("app = ?", rawText(KoviApp::mental)), true, 1);
    if (mindful && !mindful->empty())
        occasions.firstMindfulDay = mindful->front().date.date();
    const auto walked = m_records.rows<Goal>(where("type = 'steps' AND value > 0"), true, 1);
    if (walked && !walked->empty())
        occasions.firstStepsDay = walked->front().date.date();
    occasions.firstDay = HealthKitPerson::shared().userAttributes().creationDate.date();
    return occasions;
}

std::vector<GoalType> GoalsManager::goalTypes(const QDate &day, const Occasions &occasions)
{
    std::vector<GoalType> types;
    // An invalid date sorts before the valid ones, so without the first check someone who never
    // had a session would get this goal every day.
    if (occasions.firstMindfulDay.isValid() && occasions.firstMindfulDay <= day)
        types.push_back(GoalType::mindfulness);
    if (day == occasions.firstDay)
        types.push_back(GoalType::health);
    // Who came in the middle of a week begins with the next one: no goal was reached before the first day.
    if (day == Dates::startOfWeek(day) && day >= occasions.firstDay)
        types.push_back(GoalType::weight);
    types.push_back(GoalType::water);
    types.push_back(GoalType::mealsTracked);
    if (occasions.firstStepsDay.isValid() && occasions.firstStepsDay <= day)
        types.push_back(GoalType::steps);
    types.push_back(GoalType::caloriesBurned);
    return types;
}

std::vector<GoalType> GoalsManager::goalTypes(const QDate &day, bool sortedByCompletion,
                                              bool placeholder) const
{
    Occasions known = occasions();
    if (placeholder)
        known.firstMindfulDay = {};
    std::vector<GoalType> types = goalTypes(day, known);
    if (sortedByCompletion && !placeholder) {
        const std::vector<Goal> stored = Goal::goals(day).value_or(std::vector<Goal>());
        // Open goals move to the front and both groups keep their order: water, meals, steps with
        // water achieved becomes meals, steps, water. A goal that isn't stored counts as open.
        std::stable_partition(types.begin(), types.end(), [&](GoalType type) {
            const auto goal = find(stored, type);
            return !goal || !goal->isAchieved();
        });
    }
    return types;
}

Goal GoalsManager::goal(GoalType type, const QDate &day, bool forceLive, bool placeholder)
{
    if (placeholder)
        return Goal(LocalTime::startOf(day), type, 0);
    // The selected day is evaluated at each call, as its figures may still be moving.
    if (!forceLive && day != m_health.selectedDate()) {
        if (const auto stored = Goal::fetch(type, day); stored && *stored)
            return **stored;
    }
    // This may emit goalsChanged. A listener that asks for the goal again causes no further signal
    // as long as the figures stay the same.
    evaluate(day, {type});
    // When nothing could be stored, the figures are still right.
    const auto stored = Goal::fetch(type, day);
    return stored && *stored ? **stored : evaluated(type, day, {});
}

// None when it can't be read: what is stored then stays.
std::optional<double> GoalsManager::value(GoalType type, const QDate &day) const
{
    const auto known = [](const auto &result) {
        return result ? std::optional(double(*result)) : std::nullopt;
    };
    switch (type) {
    case GoalType::mindfulness:
        return known(
            Mindfulness::fetch(day).map([](const auto &first) { return first ? first->sessionsCount : 0; }));
    case GoalType::health: // any answer will do
        return HealthKitAccess::shared().permissionStatus() != HealthKitAccess::AccessStatus::notDetermined;
    // Yes or no as 1 or 0: three weigh-ins in the week count no more than one.
    case GoalType::weight:
        return known(m_records.count<Weight>(whereDays(Dates::startOfWeek(day), Dates::endOfWeek(day)))
                         .map([](qint64 count) { return count > 0; }));
    case GoalType::water:
        return known(HealthKitHistory::shared().water(day));
    case GoalType::mealsTracked:
        return known(m_records.count<Meal>(whereDay(day) && where("calories > 0")));
    case GoalType::steps:
        return HealthKitHistory::shared().stepsCount(day);
    case GoalType::caloriesBurned:
        return known(HealthKitHistory::shared().caloriesBurned(day));
    }
    return {};
}

double GoalsManager::target(GoalType type, const QDate &day) const
{
    switch (type) {
    case GoalType::water:
        return m_health.targetsOn(day).water;
    case GoalType::mealsTracked:
        return 3;
    case GoalType::steps:
        return m_health.targetsOn(day).steps;
    case GoalType::caloriesBurned:
        return m_health.targetsOn(day).caloriesBurned;
    case GoalType::mindfulness:
    case GoalType::health:
    case GoalType::weight:
        break;
    }
    // One session, one answer or one weigh-in is enough.
    return 1;
}

Goal GoalsManager::evaluated(GoalType type, const QDate &day, const std::optional<Goal> &stored) const
{
    // Starting from the stored goal keeps what isn't worked out here, such as whether its
    // celebration was shown.
    Goal goal = stored.value_or(Goal(LocalTime::startOf(day), type, 0));
    const std::optional<double> reached = value(type, day);
    // Steps that have not arrived yet don't wipe out those that had.
    if (stored && (!reached || (type == GoalType::steps && *reached == 0 && stored->value > 0)))
        return goal;
    // A past day gets a target only when it has no goal yet; from today on the present target
    // replaces the stored one.
    if (!stored || day >= Clock::today())
        goal.goal = target(type, day);
    // An unreadable value gets this far only without a stored goal, and counts as 0. The share
    // isn't capped: 1.5 of 2 liters give 0.75, and 6 meals of 3 give 2.
    goal.value = reached.value_or(0);
    // Nothing of nothing is not reached, something is.
    goal.achievement = goal.value == 0 ? 0 : goal.value / goal.goal;
    return goal;
}

void GoalsManager::evaluate(const QDate &first, const QDate &last)
{
    const Occasions known = occasions();
    (void)m_records.write([&]() -> DatabaseResult<> {
        for (QDate day = first; day <= last; day = day.addDays(1)) {
            // The dates were read before the loop, so a day with the very first steps isn't listed
            // with them yet and needs the history to add them.
            std::vector<GoalType> types = goalTypes(day, known);
            // The first steps of all make the goal.
            if (!std::count(types.begin(), types.end(), GoalType::steps) &&
                HealthKitHistory::shared().stepsCount(day) > 0)
                types.push_back(GoalType::steps);
            evaluate(day, types);
        }
        return {};
    });
}

void GoalsManager::evaluate(const QDate &day, const std::vector<GoalType> &types)
{
    // Without the stored goals each one would look new, and writing it would lose its old target
    // and its celebration mark.
    const auto before = Goal::goals(day);
    if (!before)
        return;
    std::vector<Goal> changed;
    for (const GoalType type : types) {
        const std::optional<Goal> stored = find(*before, type);
        // A goal that isn't stored yet differs from any, so it is written even with a value of 0.
        if (Goal goal = evaluated(type, day, stored); goal != stored)
            changed.push_back(std::move(goal));
    }
    if (changed.empty())
        return;
    (void)m_records.write([&] {
        // Put off until the commit, so that a listener finds the new goals in the records. One
        // signal stands for all the changed goals of the day.
        m_records.afterCommit([this, day] { Q_EMIT goalsChanged(day); });
        DatabaseResult<> result;
        // The first failure ends the loop and is handed to the write.
        for (size_t i = 0; result && i < changed.size(); ++i)
            result = changed[i].update();
        return result;
    });
}

GoalsManager::Statistics GoalsManager::goalStatistics(const QDate &day, bool placeholder) const
{
    if (placeholder)
        return {int(goalTypes(day, false, true).size()), 0};
    // A range of one day gives one entry, so front() has something to take.
    return goalStatistics(day, day).front();
}

std::vector<GoalsManager::Statistics> GoalsManager::goalStatistics(const QDate &first,
                                                                   const QDate &last) const
{
    const Occasions known = occasions();
    const std::vector<Goal> stored = Goal::goals(first, last).value_or(std::vector<Goal>());
    std::vector<Statistics> days;
    // Moves through the goals once, which needs them in the order of their dates. Goals of the
    // 1st, 1st and 3rd give the three days slices of two, none and one.
    auto next = stored.begin();
    for (QDate day = first; day <= last; day = day.addDays(1)) {
        const auto begin = next;
        while (next != stored.end() && next->date.date() == day)
            ++next;
        const std::vector<Goal> ofDay(begin, next);
        const std::vector<GoalType> types = goalTypes(day, known);
        // Counted over the types of the day, so a stored goal that isn't among them adds nothing
        // and a listed one that isn't stored counts as not reached.
        const auto reached = std::count_if(types.begin(), types.end(), [&](GoalType type) {
            const auto goal = find(ofDay, type);
            return goal && goal->isAchieved();
        });
        days.push_back({int(types.size()), int(reached)});
    }
    return days;
}

bool GoalsManager::inAppCelebrationShown(GoalType type, const QDate &day, bool markShown, bool placeholder)
{
    if (placeholder)
        return true;
    const auto stored = Goal::fetch(type, day);
    // Without a stored goal, or when it can't be read, the answer is true, so that nothing is
    // celebrated. Whether the goal is achieved isn't looked at here.
    if (!stored || !*stored || (*stored)->inApp.value_or(false))
        return true;
    // This call still answers false; the next one finds the mark and answers true.
    if (markShown) {
        Goal shown = **stored;
        shown.inApp = true;
        (void)shown.update();
    }
    return false;
}

std::vector<Goal> GoalsManager::celebratedGoals(const QDate &day) const
{
    std::vector<Goal> goals = Goal::goals(day).value_or(std::vector<Goal>());
    std::erase_if(goals, [](const Goal &goal) { return !goal.inApp.value_or(false); });
    return goals;
}
