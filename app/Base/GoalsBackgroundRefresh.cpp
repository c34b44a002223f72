#include "GoalsBackgroundRefresh.h"

#include "Managers/Notifications/NotificationManager.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "system/Application/AppLifecycle.h"
#include "system/Time/LocalTime.h"

#include <algorithm>

using namespace std::chrono_literals;

GoalsBackgroundRefresh::GoalsBackgroundRefresh(AppLifecycle &lifecycle)
{
    m_timer.setInterval(5min);
    m_timer.setTimerType(Qt::VeryCoarseTimer);
    connect(&m_timer, &QTimer::timeout, this, &GoalsBackgroundRefresh::run);
    // A program that starts in the tray is in the background from the beginning.
    for (const auto away : {&AppLifecycle::didFinishLaunching, &AppLifecycle::didEnterBackground})
        connect(&lifecycle, away, &m_timer, qOverload<>(&QTimer::start));
    connect(&lifecycle, &AppLifecycle::didBecomeActive, &m_timer, &QTimer::stop);
}

void GoalsBackgroundRefresh::run()
{
    constexpr int daysBefore = 9;
    const QDate today = Clock::today();
    // Past days are as they were; today is looked at anew.
    GoalsManager::shared().evaluate(today, today);
    auto goals = Goal::goals(today.addDays(-daysBefore), today);
    if (!goals)
        return;
    // Steps may be kept from before they became a goal.
    std::erase_if(*goals, [](const Goal &goal) {
        const auto types = GoalsManager::shared().goalTypes(LocalTime::of(goal.date).date());
        return goal.goalType() == GoalType::steps && !std::count(types.begin(), types.end(), GoalType::steps);
    });
    NotificationManager::shared().postGoalNotifications(*goals);
}
