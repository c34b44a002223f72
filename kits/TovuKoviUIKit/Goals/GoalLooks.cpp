/*
 * Gathers what is shown for goals, asking the kit's tables, the goals manager and the health
 * manager afresh on each call.
 */
#include "GoalLooks.h"

#include "TovuKoviUIKit/Kit/ValueLooks.h"

#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/Units.h"
#include "system/Time/Clock.h"

#include <QLocale>
#include <algorithm>

GoalLook GoalLooks::look(int goal)
{
    // The cast doesn't check the number, which has to be one of those that all() lists.
    const auto type = GoalType(goal);
    const KoviKit::GoalColors colors = KoviKit::goalColors(type);
    return {KoviKit::localizedTitle(type), KoviKit::symbol(type), colors.ring, colors.background,
            colors.image};
}

QList<int> GoalLooks::all()
{
    QList<int> goals;
    for (const GoalType type : allCases<GoalType>())
        goals.append(int(type));
    return goals;
}

QStringList GoalLooks::dailyTargets()
{
    const HealthKitManager &health = HealthKitManager::shared();
    const std::vector<GoalType> goals = GoalsManager::shared().goalTypes(Clock::today());
    const bool countsSteps = std::count(goals.begin(), goals.end(), GoalType::steps) > 0;
    // An empty text keeps the place of the steps, so energy is the third entry either way.
    return {Units::volumeText(health.dailyWaterGoal()),
            countsSteps ? QLocale().toString(health.dailyStepsGoal()) : QString(),
            Units::energyText(health.dailyCaloriesGoal())};
}
