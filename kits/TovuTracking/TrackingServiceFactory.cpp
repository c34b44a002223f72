/*
 * Builds the list of trackers and the logger first, then the service that takes them over, and
 * last what needs a finished service. The order decides what a tracker hears: the authorization
 * status goes to those in the list at that moment, so the attribution tracker, added afterwards,
 * does not get this call. It still learns the user identifier, because addTracker() passes that
 * on.
 */
#include "TrackingServiceFactory.h"

#include "Emitters/AppLifecycleEventsEmitter.h"
#include "Trackers/AmplitudeTracker.h"
#include "Trackers/AppsFlyerTracker.h"
#include "Trackers/FirebaseAnalyticsTracker.h"

std::unique_ptr<TrackingService>
TovuTrackingServiceFactory::makeTrackingService(const Configuration &configuration,
                                                TrackingService::Trackers additionalTrackers)
{
    const TovuTrackingMandatoryTrackersConfiguration &services = configuration.mandatoryTrackersConfiguration;
    TrackingService::Trackers trackers;
    trackers.push_back(std::make_unique<TovuAmplitudeTracker>(services.amplitude.open()));
    trackers.push_back(std::make_unique<TovuFirebaseAnalyticsTracker>(services.firebaseAnalytics.open()));
    // Each tracker has one owner, so they are moved; additionalTrackers keeps only null pointers.
    std::move(additionalTrackers.begin(), additionalTrackers.end(), std::back_inserter(trackers));

    std::shared_ptr<TovuLoggerDescriptor> logger;
    // Without a factory the logger stays null, and the service then cuts deep parameters without a
    // message.
    if (configuration.loggerFactory) {
        logger = configuration.loggerFactory->makeLogger({.bundleIdentifier = "tovutracking",
                                                          .modulePrefix = "📈",
                                                          .moduleLogPrefix = "TRACKING SERVICE"});
    }
    auto service =
        std::make_unique<TrackingService>(configuration.serviceConfiguration, std::move(trackers), logger);
    new AppLifecycleEventsEmitter(*service, configuration.sessions);
    // This system asks nobody for leave to track, so nobody ever answered.
    service->refreshATTAuthorizationStatus(TrackingAuthorizationStatus::notDetermined);
    service->addTracker(std::make_unique<TovuAppsFlyerTracker>(
        services.appsFlyer.open(), configuration.serviceConfiguration.appStoreIdentifier));
    return service;
}
