/*
 * Assembles the push, sign-in, tracking and experiment services from the app's identity and the
 * settings. Each function returns a new object that the caller owns. The push service is made
 * before tracking if it is to receive tags, and it has to outlive the tracking service, whose tags
 * tracker keeps a reference to it.
 */
#include "Setup.h"

#include "QuillonTagsTracker.h"

#include "TovuExperiments/FileExperimentClient.h"
#include "TovuTracking/TrackingServiceFactory.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

namespace {

bool isProduction()
{
    return ApplicationEnvironment::current() == ApplicationEnvironment::Production;
}

// What the settings say about an outside service: NAME_URL and NAME_KEY.
EventService eventService(const char *name, const QString &settings, const char *defaultKey)
{
    // With the prefix NOMIVO_ANALYTICS this reads NOMIVO_ANALYTICS_URL and NOMIVO_ANALYTICS_KEY.
    // Only the key gets a default here, so the address comes from the settings alone.
    const Settings &stored = Settings::shared();
    // Outside production the services made here share one file, told apart by the name each is
    // given. In production the file name is empty.
    return {.name = QString::fromLatin1(name),
            .address = QUrl(stored.configured(settings + QStringLiteral("_URL"))),
            .key = stored.configured(settings + QStringLiteral("_KEY"), QString::fromLatin1(defaultKey)),
            .file = isProduction() ? QString()
                                   : AppPaths::applicationSupport() + QStringLiteral("/events.jsonl")};
}

} // namespace

std::unique_ptr<NotificationsService> Analytics::makePushService(const AppService &app,
                                                                 NotificationCenter &center,
                                                                 const TovuLoggerFactory *loggerFactory)
{
    const Settings &stored = Settings::shared();
    // Unlike the event services, this one has a default address, which is plain HTTP to the
    // client's own host.
    return std::make_unique<NotificationsService>(
        TovuNotificationsServiceConfiguration{
            .baseURL =
                QUrl(stored.configured(QStringLiteral("NOMIVO_PUSH_URL"),
                                       QStringLiteral("http://") + QLatin1String(HttpClient::ownHost))),
            .clientToken = stored.configured(QStringLiteral("NOMIVO_PUSH_KEY"),
                                             QStringLiteral("Hq7mT2vRx9bWk4Lc6Ns1Pd8Zf3Jg5Yt0Ue2Xa7Qo9Vm")),
            .userId = app.userIdentifier()},
        center, loggerFactory);
}

std::unique_ptr<AuthManager> Analytics::makeSignIn(const AppService &app)
{
    // The description only becomes a sink through open(), and AuthManager then owns that sink.
    return std::make_unique<AuthManager>(
        app, eventService("sign-in", QStringLiteral("NOMIVO_SIGN_IN"), "").open());
}

std::unique_ptr<TrackingService> Analytics::makeTracking(const AppService &app,
                                                         const TovuLoggerFactory *loggerFactory,
                                                         NotificationsService *pushService)
{
    TrackingService::Trackers additionalTrackers;
    // Null is allowed and means that no tags are sent. Otherwise the tracker gets a reference, not
    // ownership.
    if (pushService)
        additionalTrackers.push_back(std::make_unique<QuillonTagsTracker>(*pushService));
    // The environment chooses only between the two default analytics keys below; the setting
    // NOMIVO_ANALYTICS_KEY is asked for first in both cases.
    const bool production = isProduction();
    // Tracking gets the same user identifier as the push service and the experiments, so that what
    // the three hold can be matched to one user.
    return TovuTrackingServiceFactory::makeTrackingService(
        {.mandatoryTrackersConfiguration =
             {.amplitude = eventService("analytics", QStringLiteral("NOMIVO_ANALYTICS"),
                                        production ? "5b9e07c3f2a1d6848c0f7e3b9a2d516f"
                                                   : "e03d9f15a7c2b68e4d1f09a3c75b28e6"),
              .firebaseAnalytics = eventService("app analytics", QStringLiteral("NOMIVO_APP_ANALYTICS"), ""),
              .appsFlyer = eventService("attribution", QStringLiteral("NOMIVO_ATTRIBUTION"),
                                        "Rk4TnPz8WqLd2VxHc7JmYs")},
         .serviceConfiguration = {.userIdentifier = app.userIdentifier(),
                                  .appStoreIdentifier = app.appStoreIdentifier()},
         .sessions = app.sessions(),
         .loggerFactory = loggerFactory},
        std::move(additionalTrackers));
}

std::unique_ptr<ExperimentsService> Analytics::makeExperiments(const AppService &app,
                                                               const TovuLoggerFactory *loggerFactory)
{
    // This path is used twice: as the default for the setting and as the file underneath. Without
    // the setting both are the same file; with it, the shipped flags still lie below the named
    // ones.
    const QString shipped = QStringLiteral(":/experiments.json");
    return std::make_unique<ExperimentsService>(
        std::make_unique<FileExperimentClient>(
            Settings::shared().configured(QStringLiteral("NOMIVO_EXPERIMENTS"), shipped), shipped),
        TovuExperimentsUserConfiguration{.userId = app.userIdentifier()}, TovuExperimentsOptions(),
        loggerFactory);
}
