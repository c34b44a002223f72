/*
 * Builds the services and joins them through signals and callbacks. make() opens the data and
 * hands it to the private constructor, which builds the managers on it, installs the callbacks,
 * restores an interrupted plan, refreshes the health figures and only then starts the observers
 * and the notifications. For a made-up person the push service and the sign-in stay null, so code
 * that uses those two has to test for it. isSeen decides whether the launch itself counts as a
 * session and whether unusable addresses are reported.
 */
#include "TovuServices.h"

#include "Analytics/UserProperty.h"
#include "Debug/MockProfiles/MockProfileSeeder.h"
#include "Managers/WeightPlan.h"
#include "Onboarding/Recalculation/RecalculatePlanSnapshot.h"
#include "Onboarding/WebFunnel/WebFunnelManager.h"
#include "Services/WebFunnel/PendingHandoff.h"
#include "Services/WebFunnel/WebQuiz.h"
#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "TovuKoviKit/Health/HealthKitPerson.h"
#include "TovuKoviKit/Health/HealthMocks.h"
#include "TovuLogger/OSLogTovuLoggerDestination.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "TovuUtils/UserLocale.h"
#include "backend/Service/OwnBackend.h"
#include "system/Application/LinkOpener.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"
#include "system/Time/Clock.h"
#include "system/Time/LocalTime.h"

#include <QProcessEnvironment>

namespace {

// Text for the user property of the same name. Whatever isn't one of the two imperial systems
// counts as metric.
QString measurementSystem()
{
    switch (UserLocale::measurementSystem()) {
    case QLocale::ImperialUSSystem:
        return QStringLiteral("us");
    case QLocale::ImperialUKSystem:
        return QStringLiteral("uk");
    default:
        return QStringLiteral("metric");
    }
}

// For the backend it is the same day as here, also where the clock was set.
BackendOptions sameDay()
{
    // The distance is measured once and then added to the running system clock, so the date still
    // moves on at midnight. With a clock set three days ahead it is 259,200,000 ms, and today()
    // gives the date three days from now.
    const qint64 ahead = QDateTime::currentDateTime().msecsTo(Clock::now());
    return {.today = [ahead] { return QDateTime::currentDateTime().addMSecs(ahead).date(); }};
}

// What an unusable address leads to isn't offered, and whoever wrote it has to learn why.
void reportUnusableAddresses()
{
    const Settings &settings = Settings::shared();
    // A name may stand in the environment, in the settings or in both; without duplicates it is
    // warned about once.
    QStringList names = QProcessEnvironment::systemEnvironment().keys() + settings.keys();
    names.removeDuplicates();
    for (const QString &name : names) {
        // Both ends have to match: NOMIVO_STORE_IDENTIFIER, for one, is passed over. An empty
        // value gives no warning either.
        if (!name.startsWith(QLatin1String("NOMIVO_")) || !name.endsWith(QLatin1String("_URL")))
            continue;
        const QString address = settings.configured(name);
        if (!address.isEmpty() && LinkOpener::address(address).isEmpty())
            qWarning("%ls is neither a web address nor a mailto: one.", qUtf16Printable(name));
    }
}

} // namespace

DatabaseResult<std::unique_ptr<TovuServices>> TovuServices::make(std::shared_ptr<const MockProfileWorld> mock,
                                                                 bool isSeen)
{
    if (!mock)
        LocalTime::keepIn(AppPaths::timeZones());
    auto data = DataManager::open(mock ? mock->profileId : QString());
    if (!data)
        return tl::unexpected(data.error());
    // The diary is filled before any manager is built on it. The records are a member of
    // TovuServices, so the constructor seeds those.
    if (mock)
        MockProfileSeeder(*mock).seed(**data);
    // The constructor is private, which std::make_unique could not reach.
    return std::unique_ptr<TovuServices>(new TovuServices(std::move(*data), mock.get(), isSeen));
}

// Members are initialised in the order the header declares them, whatever order is written here,
// and later ones take references or raw pointers to earlier ones: m_weeklyRecap dereferences
// m_experiments, and m_tracking gets the pointer held by m_pushService. Moving a declaration can
// therefore hand out something not yet built. mock is read only during construction, while make()
// still holds it.
TovuServices::TovuServices(std::unique_ptr<DataManager> data, const MockProfileWorld *mock, bool isSeen)
    : m_crashReporter(AppPaths::applicationSupport() + QStringLiteral("/crashes.jsonl")),
      m_loggerFactory(std::make_unique<TovuLoggerFactory>(
          TovuLoggerDestinations{std::make_shared<OSLogTovuLoggerDestination>(TovuLoggerLogLevel::Info)})),
      m_logger(m_loggerFactory->makeLogger({.bundleIdentifier = QStringLiteral("app.ostra.nomivo"),
                                            .modulePrefix = QStringLiteral("🥗"),
                                            .moduleLogLevel = TovuLoggerLogLevel::Debug,
                                            .moduleLogPrefix = QStringLiteral("Nomivo")})),
      m_toasts(nullptr), m_backend(std::make_unique<OwnBackend>(sameDay())), m_records(mock != nullptr),
      m_healthStore(QStringLiteral("com.ostra.nomivo")), m_health(m_records, m_healthStore),
      m_goals(m_records, m_health), m_data(std::move(data)), m_user(*m_data, m_health),
      m_diary(*m_data, m_health, m_user), m_drafts(*m_data, m_diary), m_meals(*m_data, m_user),
      m_notificationCenter(mock ? QString()
                                : AppPaths::applicationSupport() + QStringLiteral("/notifications.json")),
      m_app({.appStoreIdentifier = Settings::shared().configured(QStringLiteral("NOMIVO_STORE_IDENTIFIER")),
             .countsSession = isSeen}),
      // Nobody else is to hear of a made-up person.
      m_pushService(mock ? nullptr
                         : Analytics::makePushService(m_app, m_notificationCenter, m_loggerFactory.get())),
      m_tracking(Analytics::makeTracking(m_app, m_loggerFactory.get(), m_pushService.get())),
      m_experiments(Analytics::makeExperiments(m_app, m_loggerFactory.get())), m_weeklyRecap(*m_experiments),
      m_adventAvailability(*m_experiments), m_foodDatabase([this] {
          // This lambda runs at once, but the two functions it stores run later. The region is
          // looked up at each call, so a change of it counts without a new configuration.
          auto configuration = FoodDatabaseConfiguration::fromSettings();
          configuration.userRegion = [] { return UserManager::shared().user().region; };
          configuration.prepare = [this] { m_backend->prepareFoods(); };
          return configuration;
      }()),
      m_adventCalendar(*m_logger),
      m_notificationsForwarder([this](const QUrl &link) { m_deepLinks.open(link); }),
      m_notifications(m_notificationCenter, m_user),
      m_burrowly(TovuBurrowlyFactory::makeService(
          {.baseURL = webQuizURL()},
          {.linkedAppUserId = PendingHandoff::linkedAppUserId, .loggerFactory = m_loggerFactory.get()})),
      m_webFunnel(std::make_unique<WebFunnelManager>(*m_burrowly)),
      m_signIn(mock ? nullptr : Analytics::makeSignIn(m_app)),
      m_rate({.maxDisplayCount = 5, .frequency = std::chrono::minutes(20), .minSessions = 0}, m_app,
             m_loggerFactory.get()),
      m_goalsRefresh(m_lifecycle)
{
    if (mock)
        MockProfileSeeder(*mock).seed(m_records);
    if (isSeen)
        reportUnusableAddresses();
    m_crashReporter.setUser(m_app.userIdentifier());
    connect(&m_records, &DataPersistenceManager::didFail, this, &TovuServices::reportPersistenceFailure);
    // Set before refreshAll() and the observers, so that any calculation they start finds the
    // callbacks in place.
    installCallbacks();
    // The program ended while a new plan was being made.
    if (const auto snapshot = RecalculatePlanSnapshot::kept())
        (void)snapshot->restore();
    lookForLostAnswers();
    // Comes before startObservers(), whose reactions run immediately and read the health figures.
    m_health.refreshAll();
    startObservers();
    startNotifications();
    // The counterpart of countsSession being false above. The connection is single-shot, so later
    // activations add nothing to the count.
    if (!isSeen) {
        connect(&m_lifecycle, &AppLifecycle::didBecomeActive, &m_app, &AppService::countSession,
                Qt::SingleShotConnection);
    }
    if (m_signIn)
        m_signIn->signInAnonymously();
}

TovuServices::~TovuServices()
{
    // The callback is static and captures this, so it would outlive the object. It is cleared here
    // while m_diary, which it uses, still exists.
    HealthKitManager::previewValuesApplied = {};
}

std::vector<TovuDebugDebuggableModuleDescriptor *> TovuServices::debuggableModules()
{
    // The pointers stay owned by this object and are valid only as long as it lives. The push
    // service is left out where there is none.
    std::vector<TovuDebugDebuggableModuleDescriptor *> modules{&m_app, m_experiments.get()};
    if (m_pushService)
        modules.push_back(m_pushService.get());
    return modules;
}

void TovuServices::installCallbacks()
{
    auto &person = HealthKitPerson::shared();
    // These functions are asked whenever a value is needed and read m_user at that moment, so
    // changed settings need no new installation.
    person.calorieGoalDelta = &WeightPlan::dailyAdjustment;
    person.wouldLessHarm = &WeightPlan::wouldLessHarm;
    person.dailyTargetOverrides = [this] { return m_user.userSettings().targetOverrides(); };
    person.completeTargets = [this](DayTargets &targets) {
        const RMUserSettings settings = m_user.userSettings();
        const MacroSplit split = m_user.macroSplit();
        targets.proteinPercent = split.protein;
        targets.carbsPercent = split.carbs;
        targets.fatPercent = split.fat;
        targets.weightGoal = settings.goal;
    };
    HealthKitManager::previewValuesApplied = [this](const HomeDashboardPreviewValues &values) {
        m_diary.publishPreviewTotals(values);
    };
}

// The diary says that somebody answered everything, and the daily records, in the other file, know nobody.
void TovuServices::lookForLostAnswers()
{
    auto &person = HealthKitPerson::shared();
    // Only a registration date without a body means a loss. Without the date nobody has finished
    // registering, and a made-up person's records in memory are not compared at all.
    if (m_records.isInMemory() || !m_user.user().registrationDate || person.userAttributes().hasBody())
        return;
    person.setLost();
    m_data->personal().tellUnreadable(
        {DatabaseError::Kind::Damaged, QStringLiteral("what the user answered is missing")});
}

// Sender is deduced from the signal's class, which has to offer shared(). The connection has this
// as its context and ends with it.
template<class Sender, class Reaction>
void TovuServices::follow(void (Sender::*changed)(), Reaction reaction)
{
    // One shared copy serves both the connection and the first call below, because a reaction may
    // carry state. With separate copies, the connected one would still hold its initial "last"
    // after the first call and report the same value a second time.
    const auto shared = std::make_shared<Reaction>(std::move(reaction));
    connect(&Sender::shared(), changed, this, [shared] { (*shared)(); });
    (*shared)();
}

void TovuServices::startObservers()
{
    connect(&m_deepLinks, &DeepLinkManager::appUserIdOpened, m_webFunnel.get(), &WebFunnelManager::take);
    // The bridge follows midnight; a computer that slept through it is found out when the window comes back.
    connect(&m_lifecycle, &AppLifecycle::didBecomeActive, &Clock::shared(), &Clock::check);
    // Coming back from the background shows what happened meanwhile; the launch itself has just read
    // everything.
    connect(&m_lifecycle, &AppLifecycle::didEnterBackground, this, [this] {
        // Made anew on each way to the background and gone after one activation, so an activation
        // without a background before it refreshes nothing.
        connect(&m_lifecycle, &AppLifecycle::didBecomeActive, &m_health, &HealthKitManager::refreshAll,
                Qt::ConnectionType(Qt::AutoConnection | Qt::SingleShotConnection));
    });

    follow(&HealthKitAccess::permissionStatusChanged, [this] {
        const auto status = HealthKitAccess::shared().permissionStatus();
        (void)AppUsage::record(KoviApp::nutrition, Clock::now(),
                               status == HealthKitAccess::AccessStatus::granted);
        setUserProperty(UserProperty::healthAccess, HealthKitAccess::analyticsText(status));
    });
    follow(&HealthKitManager::calorieFiguresChanged, [this, last = 0]() mutable {
        const int target = m_health.dailyCalorieTarget();
        // Zero is skipped before the exchange and leaves "last" alone: the targets 2000, 0, 2000,
        // 1800 report 2000 once and then 1800.
        if (target > 0 && target != std::exchange(last, target))
            setUserProperty(UserProperty::dailyTargetCalories, target);
    });
    using Weights = std::pair<std::optional<double>, std::optional<double>>;
    follow(&HealthKitPerson::userAttributesChanged, [this, last = Weights()]() mutable {
        const UserAttributes &body = HealthKitPerson::shared().userAttributes();
        const Weights weights{body.weight, body.targetWeight};
        // Compared as a pair, so a change of one weight sends both again. "last" starts out empty,
        // so a person without weights causes no report at the start.
        if (weights == std::exchange(last, weights))
            return;
        setUserProperty(UserProperty::weight, weights.first);
        setUserProperty(UserProperty::targetWeight, weights.second);
    });

    // Sent once per start; unlike the values above, it isn't followed afterwards.
    setUserProperty(UserProperty::measurementSystem, measurementSystem());
}

void TovuServices::startNotifications()
{
    auto *emitter = new UserNotificationsEventsEmitter(*m_tracking, &m_notificationsForwarder, m_logger);
    const auto tracked = [](const DeliveredNotification &notification) {
        return TovuTrackingNotification{notification.identifier, notification.userInfo,
                                        notification.deliveredAt, NotificationTrigger::calendar};
    };
    // Only once it is known whether anybody looks: what came due before the start is shown to who doesn't.
    // Later it is shown to everybody.
    connect(
        &m_lifecycle, &AppLifecycle::didFinishLaunching, this,
        [this, emitter, tracked] {
            // The order counts: check() handles what is already due before showsInForeground is
            // set here, and later notifications are put to the emitter. The queued connection
            // delays all this until control is back in the event loop.
            m_notificationCenter.check();
            m_notificationCenter.showsInForeground = [emitter,
                                                      tracked](const DeliveredNotification &notification) {
                return emitter->willPresent(tracked(notification));
            };
            m_notifications.rescheduleReminders();
        },
        Qt::QueuedConnection);
    for (const auto back : {&AppLifecycle::didBecomeActive, &AppLifecycle::didComeToFront})
        connect(&m_lifecycle, back, &m_notifications, &NotificationManager::clearDelivered);

    connect(&m_notificationCenter, &NotificationCenter::clicked, emitter,
            [this, emitter, tracked](const DeliveredNotification &notification) {
                // A reminder names no place: it is about today.
                if (!notification.userInfo.contains(u"launchUrl")) {
                    // The day is reset before the link is opened, so the home tab comes up with
                    // today. The link goes through DeepLinkManager like any other and waits while
                    // the splash screen stands. A notification with a launchUrl skips this branch
                    // and is left to the emitter, whose forwarder opens links the same way.
                    m_health.resetToToday();
                    m_deepLinks.open(QUrl(QStringLiteral("nomivo://home")));
                }
                emitter->didReceive(tracked(notification));
            });
}

void TovuServices::reportPersistenceFailure(DataPersistenceManager::ErrorType type, const QString &message)
{
    // Any type other than deletingObject is named as an insertion. In production the failure goes
    // to the crash reporter alone; elsewhere it is only signalled, for whoever shows it to
    // testers.
    const QString operation = type == DataPersistenceManager::ErrorType::deletingObject
                                  ? QStringLiteral("deletingObject")
                                  : QStringLiteral("insertingObject");
    if (ApplicationEnvironment::current() == ApplicationEnvironment::Production)
        m_crashReporter.notify({.name = operation, .reason = message});
    else
        Q_EMIT persistenceFailed(QStringLiteral("SQL Exception ") + operation, message);
}
