#include "GoalsBackgroundRefresh.h"

#include "Managers/Notifications/NotificationManager.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "system/Application/AppLifecycle.h"

using namespace std::chrono_literals;

GoalsBackgroundRefresh::GoalsBackgroundRefresh(AppLifecycle &lifecycle)
{
    m_timer.setInterval(5min);
    m_timer.setTimerType(Qt::VeryCoarseTimer);
    connect(&m_timer, &QTimer::timeout, this, &GoalsBackgroundRefresh::run);
    connect(&lifecycle, &AppLifecycle::didEnterBackground, &m_timer, qOverload<>(&QTimer::start));
    connect(&lifecycle, &AppLifecycle::didBecomeActive, &m_timer, &QTimer::stop);
}

void GoalsBackgroundRefresh::run()
{
    constexpr int daysBefore = 9;
    const QDate today = Clock::today();
    // Past days are as they were; today is looked at anew.
    GoalsManager::shared().evaluate(today, today);
    if (const auto goals = Goal::goals(today.addDays(-daysBefore), today))
        NotificationManager::shared().postGoalNotifications(*goals);
}
