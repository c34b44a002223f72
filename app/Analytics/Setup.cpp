#include "Setup.h"

#include "TovuExperiments/FileExperimentClient.h"
#include "TovuTracking/TrackingServiceFactory.h"
#include "TovuUtils/ApplicationEnvironment.h"
#include "system/Storage/AppPaths.h"
#include "system/Storage/Settings.h"

std::unique_ptr<TrackingService> Analytics::makeTracking(const AppService &app,
                                                         const TovuLoggerFactory *loggerFactory,
                                                         TrackingService::Trackers additionalTrackers)
{
    const bool production = ApplicationEnvironment::current() == ApplicationEnvironment::Production;
    const auto service = [production](const char *name, const QString &settings, const char *defaultKey) {
        const Settings &stored = Settings::shared();
        return EventService{
            .name = QString::fromLatin1(name),
            .address = QUrl(stored.configured(settings + QStringLiteral("_URL"))),
            .key = stored.configured(settings + QStringLiteral("_KEY"), QString::fromLatin1(defaultKey)),
            .file =
                production ? QString() : AppPaths::applicationSupport() + QStringLiteral("/events.jsonl")};
    };
    return TovuTrackingServiceFactory::makeTrackingService(
        {.mandatoryTrackersConfiguration =
             {.amplitude = service("analytics", QStringLiteral("NOMIVO_ANALYTICS"),
                                   production ? "5b9e07c3f2a1d6848c0f7e3b9a2d516f"
                                              : "e03d9f15a7c2b68e4d1f09a3c75b28e6"),
              .firebaseAnalytics = service("app analytics", QStringLiteral("NOMIVO_APP_ANALYTICS"), ""),
              .appsFlyer =
                  service("attribution", QStringLiteral("NOMIVO_ATTRIBUTION"), "Rk4TnPz8WqLd2VxHc7JmYs")},
         .serviceConfiguration = {.userIdentifier = app.userIdentifier(),
                                  .appStoreIdentifier = app.appStoreIdentifier()},
         .sessions = app.sessions(),
         .loggerFactory = loggerFactory},
        std::move(additionalTrackers));
}

std::unique_ptr<ExperimentsService> Analytics::makeExperiments(const AppService &app,
                                                               const TovuLoggerFactory *loggerFactory)
{
    const QString path = Settings::shared().configured(QStringLiteral("NOMIVO_EXPERIMENTS"),
                                                       QStringLiteral(":/experiments.json"));
    return std::make_unique<ExperimentsService>(
        std::make_unique<FileExperimentClient>(path),
        TovuExperimentsUserConfiguration{.userId = app.userIdentifier()}, TovuExperimentsOptions(),
        loggerFactory);
}
