/*
 * Turns a list of goal types into rows of finished text and progress for a widget. A change of the
 * types, the sample switch, the goals, the measurement preferences or the health permission leads
 * to reload(), and so does a timer. reload() builds a new list in the order of the types, and
 * keeps it and sends changed() only if it differs from the last one. Sample rows take fixed
 * figures but pass through the same formatting as real ones.
 */
#include "WidgetGoals.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitHistory.h"
#include "TovuKoviKit/Units/MeasurementPreferences.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuUtils/Enums.h"
#include "TovuUtils/Format.h"
#include "system/Time/Clock.h"

#include <algorithm>

using namespace std::chrono_literals;

namespace {

Goal sampleGoal(GoalType type)
{
    // Target and value, indexed by the number of the GoalType, so the pairs must keep the order of
    // the enum: the assertion below notices only a different count. The first pair gives an
    // achievement of 1.8 / 3 = 0.6.
    static constexpr std::pair<double, double> samples[] = {{3, 1.8}, {8000, 2458}, {800, 682}, {50, 50},
                                                            {5, 2},   {1, 1},       {2, 2}};
    static_assert(std::size(samples) == caseCount<GoalType>());
    const auto &[target, value] = samples[int(type)];
    Goal goal(Clock::now(), type, target);
    goal.value = value;
    goal.achievement = value / target;
    return goal;
}

WidgetGoal written(const Goal &goal)
{
    const GoalType type = goal.goalType();
    WidgetGoal row{int(type), KoviKit::localizedTitle(type), KoviKit::symbol(type), {}, {}, goal.achievement};
    if (type == GoalType::water) {
        row.value = Units::volumeText(goal.value, false);
        row.goal = Units::volumeText(goal.goal);
    } else if (type == GoalType::caloriesBurned) {
        row.value = Units::energyMeasurementText(std::trunc(goal.value), false);
        row.goal = Units::energyMeasurementText(std::trunc(goal.goal));
    } else {
        // Fractions are cut, not rounded, so that a goal doesn't look reached too early: 7999.6
        // steps of 8000 read as 7999. The progress keeps its fraction.
        row.value = Format::integerText(std::trunc(goal.value));
        row.goal = Format::integerText(std::trunc(goal.goal));
    }
    return row;
}

} // namespace

WidgetGoals::WidgetGoals(QObject *parent) : QObject(parent)
{
    m_timer.setInterval(2min); // another day's goals, and whatever tells nobody
    connect(&m_timer, &QTimer::timeout, this, &WidgetGoals::reload);
    // Writing isSample sends typesChanged() too, so this also switches between sample and real
    // rows.
    connect(this, &WidgetGoals::typesChanged, this, &WidgetGoals::reload);
    if (!GoalsManager::exists())
        return;
    connect(&GoalsManager::shared(), &GoalsManager::goalsChanged, this, &WidgetGoals::reload);
    connect(&MeasurementPreferences::shared(), &MeasurementPreferences::changed, this, &WidgetGoals::reload);
    connect(&HealthKitAccess::shared(), &HealthKitAccess::permissionStatusChanged, this,
            &WidgetGoals::reload);
}

void WidgetGoals::setTypes(const QList<int> &types)
{
    if (m_types == types)
        return;
    m_types = types;
    Q_EMIT typesChanged();
}

int WidgetGoals::achievedCount() const
{
    // A goal met exactly counts: of the seven samples these are 50/50, 1/1 and 2/2, so 3.
    return int(std::ranges::count_if(m_goals, [](const WidgetGoal &goal) { return goal.progress >= 1; }));
}

void WidgetGoals::reload()
{
    QList<WidgetGoal> goals;
    if (m_isSample) {
        for (const int type : m_types)
            goals.append(written(sampleGoal(GoalType(type))));
        // Fixed figures need no refresh. The other branch starts the timer again, so its two
        // minutes count from the last reload.
        m_timer.stop();
    } else {
        auto &manager = GoalsManager::shared();
        const QDate today = Clock::today();
        const std::vector<GoalType> ofToday = manager.goalTypes(today, true);
        // A figure of its own is shown before it is a goal, too, if anything may count it.
        const bool isAlone = m_types.size() == 1 && HealthKitAccess::shared().permissionStatus() ==
                                                        HealthKitAccess::AccessStatus::granted;
        // The goal keeps the steps that were read before somebody took the right to.
        const bool readsSteps = HealthKitHistory::shared().stepsPerDay(today, today).hasAccess();
        for (const int type : m_types) {
            const bool isHidden = GoalType(type) == GoalType::steps && !readsSteps;
            // Without the right to read steps, a widget for steps alone gets no row. Among other
            // types the row can stay, but with value and achievement set to 0 below.
            if (isHidden && m_types.size() == 1)
                continue;
            if (!isAlone && !std::ranges::count(ofToday, GoalType(type)))
                continue;
            Goal goal = manager.goal(GoalType(type), today, true);
            if (isHidden)
                goal.value = goal.achievement = 0;
            goals.append(written(goal));
        }
        m_timer.start();
    }
    // Equal rows send no signal, so a run of the timer that finds nothing new doesn't disturb the
    // bindings.
    if (goals == m_goals)
        return;
    m_goals = goals;
    Q_EMIT changed();
}
