#include "AppCoordinatorViewModel.h"

#include "TovuServices.h"
#include "WindowPlace.h"

#include "Analytics/Event.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"

#include "system/Storage/AppPaths.h"
#include "system/Storage/ReadingErrors.h"
#include "system/Time/Clock.h"

#include <QGuiApplication>

AppCoordinatorViewModel::AppCoordinatorViewModel(bool showsSplash)
    : m_showsSplash(showsSplash), m_isArriving(m_firstStart.isOpen()),
      m_openDay(HealthKitManager::shared().selectedDate())
{
    if (!showsSplash)
        SplashState::shared().dismiss();
    // The user is back, perhaps from a journey.
    connect(qGuiApp, &QGuiApplication::applicationStateChanged, &Clock::shared(), &Clock::check);
    connect(&ReadingErrors::shared(), &ReadingErrors::reported, this,
            &AppCoordinatorViewModel::hasUnreadableRecordsChanged);
    connect(&TovuServices::shared(), &TovuServices::persistenceFailed, this,
            &AppCoordinatorViewModel::persistenceFailed);
    // What was reached on the way is celebrated on the first home, not between two questions.
    connect(&m_firstStart, &FirstStart::isOpenChanged, this, &AppCoordinatorViewModel::celebrateGoals);
    // Only the day on screen is watched. A goal is celebrated once, so looking again does no harm.
    connect(&SplashState::shared(), &SplashState::dismissed, this, &AppCoordinatorViewModel::celebrateGoals);
    connect(&AppLifecycle::shared(), &AppLifecycle::didBecomeActive, this,
            &AppCoordinatorViewModel::celebrateGoals);
    connect(&HealthKitManager::shared(), &HealthKitManager::selectedDateChanged, this,
            &AppCoordinatorViewModel::openDay);
    // A yes after a no changes nothing about the goal, but is celebrated.
    connect(&HealthKitAccess::shared(), &HealthKitAccess::permissionStatusChanged, this,
            &AppCoordinatorViewModel::celebrateGoals);
    connect(&GoalsManager::shared(), &GoalsManager::goalsChanged, this, [this](const QDate &day) {
        if (day == m_openDay)
            celebrateGoals();
    });
}

bool AppCoordinatorViewModel::hasUnreadableRecords() const
{
    return ReadingErrors::shared().any();
}

QString AppCoordinatorViewModel::recordsFolder()
{
    return AppPaths::applicationSupport();
}

void AppCoordinatorViewModel::dismissSplashScreen()
{
    if (!m_showsSplash)
        return;
    m_showsSplash = false;
    Q_EMIT showsSplashChanged();
    SplashState::shared().dismiss();
}

void AppCoordinatorViewModel::openDay()
{
    const QDate day = HealthKitManager::shared().selectedDate();
    // Looking at a past day reaches nothing, even where its goals are only now found reached. An entry that
    // is made there may.
    if (Clock::isOver(day)) {
        m_openDay = {};
        GoalsManager &goals = GoalsManager::shared();
        for (const GoalType type : goals.goalTypes(day)) {
            if (goals.goal(type, day).isAchieved())
                (void)goals.inAppCelebrationShown(type, day, true);
        }
    }
    m_openDay = day;
    celebrateGoals();
}

void AppCoordinatorViewModel::celebrateGoals()
{
    // Nobody celebrates in front of a hidden window: a notification tells them, and the party waits.
    if (!SplashState::shared().isDismissed() || m_firstStart.isOpen() || !AppLifecycle::shared().isActive())
        return;
    // The day's goals are told of once the user does something for them.
    const bool sumsUpTheDay = !std::exchange(m_isArriving, false);
    GoalsManager &goals = GoalsManager::shared();
    const QDate day = HealthKitManager::shared().selectedDate();
    const std::vector<GoalType> types = goals.goalTypes(day, true);
    // Who refused health data has answered, and that is that.
    const bool isRefused =
        HealthKitAccess::shared().permissionStatus() == HealthKitAccess::AccessStatus::denied;
    QList<int> reached;
    for (const GoalType type : types) {
        if (!(type == GoalType::health && isRefused) && goals.goal(type, day).isAchieved() &&
            !goals.inAppCelebrationShown(type, day, true))
            reached.append(int(type));
    }
    if (reached.isEmpty())
        return;
    // The celebration counts up to what home shows.
    const int before = goals.goalStatistics(day).achieved - int(reached.size());
    ToastQueue::shared().show({.content = QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/GoalToast.qml")),
                               .properties = {{QStringLiteral("coordinator"), QVariant::fromValue(this)},
                                              {QStringLiteral("goals"), QVariant::fromValue(reached)},
                                              {QStringLiteral("achievedCount"), before},
                                              {QStringLiteral("totalGoalsCount"), int(types.size())},
                                              {QStringLiteral("sumsUp"), sumsUpTheDay}},
                               .style = ToastStyle::Dimming});
}

void AppCoordinatorViewModel::bringToFront(QWindow *window)
{
    WindowPlace::bringToFront(window);
}

void AppCoordinatorViewModel::connectHealth()
{
    HealthKitAccess::shared().requestAuthorization();
}

void AppCoordinatorViewModel::showToday()
{
    HealthKitManager::shared().resetToToday();
}

void AppCoordinatorViewModel::follow(const QString &link)
{
    DeepLinkManager::shared().open(QUrl(link));
}

void AppCoordinatorViewModel::reportGoal(int goal)
{
    track(Event::CompleteGoal{.type = rawText(GoalType(goal))});
}

void AppCoordinatorViewModel::reportAllGoals()
{
    track(Event::CompleteGoal{.type = QStringLiteral("all")});
}
