#pragma once

#include "DeepLinkManager.h"
#include "GoalsBackgroundRefresh.h"
#include "KitTracking.h"
#include "Views/SplashState.h"

#include "AdventCalendar/Store/AdventCalendarStore.h"
#include "Analytics/FeatureAvailability.h"
#include "Analytics/NotificationsTrackingForwarder.h"
#include "Analytics/Setup.h"
#include "Managers/DraftedFoodManager.h"
#include "Managers/MealsService.h"
#include "Managers/Notifications/NotificationManager.h"
#include "Managers/UserManager.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "Services/Recipes/RecipeCollectionsService.h"
#include "TovuBurrowly/TovuBurrowlyService.h"
#include "TovuKoviKit/Goals/GoalsManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Records/DataPersistenceManager.h"
#include "TovuKoviUIKit/Popups/ToastQueue.h"
#include "TovuNotifications/NotificationsService.h"
#include "TovuRate/RateService.h"
#include "WeeklyRecap/Sound/Feel.h"
#include "system/Application/AppLifecycle.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Log/CrashReporter.h"

class OwnBackend;
class WebFunnelManager;
struct MockProfileWorld;

// The composition root: makes every service once, in the order of the members, and joins them up. Nothing
// else builds a service; X::shared() answers what was made here.
class TovuServices : public QObject, public Shared<TovuServices>
{
    Q_OBJECT
public:
    // Fails when the user's diary can't be opened; the file is then left as it is. With the life of a made-up
    // person everything is kept in memory. A start that nobody sees counts once its window is shown.
    static DatabaseResult<std::unique_ptr<TovuServices>>
    make(std::shared_ptr<const MockProfileWorld> mock = {}, bool isSeen = true);
    ~TovuServices() override;

    TovuLoggerDescriptor &logger() const { return *m_logger; }
    // What people answered in the web's questionnaire.
    TovuBurrowlyServiceDescriptor &burrowly() const { return *m_burrowly; }
    // The services that have a page in the debug menu.
    std::vector<TovuDebugDebuggableModuleDescriptor *> debuggableModules();

Q_SIGNALS:
    // Something could not be stored: what testers are told. Screens tell the user themselves.
    void persistenceFailed(const QString &title, const QString &message);

private:
    TovuServices(std::unique_ptr<DataManager> data, const MockProfileWorld *mock, bool isSeen);

    void installCallbacks();
    void lookForLostAnswers();
    void startObservers();
    void startNotifications();
    // Reacts now and to every change.
    template<class Sender, class Reaction>
    void follow(void (Sender::*changed)(), Reaction reaction);
    void reportPersistenceFailure(DataPersistenceManager::ErrorType type, const QString &message);

    CrashReporter m_crashReporter;
    std::unique_ptr<TovuLoggerFactory> m_loggerFactory;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
    AppLifecycle m_lifecycle;
    SplashState m_splash{nullptr};
    DeepLinkManager m_deepLinks;
    ToastQueue m_toasts;
    std::unique_ptr<OwnBackend> m_backend;

    DataPersistenceManager m_records;
    LocalHealthStore m_healthStore;
    HealthKitManager m_health;
    GoalsManager m_goals;

    std::unique_ptr<DataManager> m_data;
    UserManager m_user;
    TrackedFoodManager m_diary;
    DraftedFoodManager m_drafts;
    MealsService m_meals;
    NotificationCenter m_notificationCenter;

    AppService m_app;
    std::unique_ptr<NotificationsService> m_pushService;
    std::unique_ptr<TrackingService> m_tracking;
    std::unique_ptr<ExperimentsService> m_experiments;
    WeeklyRecapAvailability m_weeklyRecap;
    AdventCalendarAvailability m_adventAvailability;
    NutritionInfosManager m_foodDatabase;
    RecipeCollectionsService m_recipes;
    AdventCalendarStore m_adventCalendar;
    KitTracking m_kitTracking;
    NotificationsTrackingForwarder m_notificationsForwarder;
    NotificationManager m_notifications;
    std::unique_ptr<TovuBurrowlyServiceDescriptor> m_burrowly;
    std::unique_ptr<WebFunnelManager> m_webFunnel;
    std::unique_ptr<AuthManager> m_signIn;
    RateService m_rate;
    WeeklyRecap::Feel m_recapFeel;
    GoalsBackgroundRefresh m_goalsRefresh;
};
