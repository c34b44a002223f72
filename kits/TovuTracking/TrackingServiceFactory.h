#pragma once

#include "Trackers/EventSink.h"
#include "TrackingService.h"

// The services that every application of the house reports to.
struct TovuTrackingMandatoryTrackersConfiguration
{
    EventService amplitude{"analytics"};
    EventService firebaseAnalytics{"app analytics"};
    EventService appsFlyer{"attribution"};
};

// Puts the tracking service together: product analytics, app analytics, the application's own trackers,
// attribution, in this order, and what is reported without a caller.
namespace TovuTrackingServiceFactory {

struct Configuration
{
    TovuTrackingMandatoryTrackersConfiguration mandatoryTrackersConfiguration;
    TrackingConfiguration serviceConfiguration;
    std::optional<int> sessions;                      // how often the application was started
    const TovuLoggerFactory *loggerFactory = nullptr; // none: nothing is logged
};

std::unique_ptr<TrackingService> makeTrackingService(const Configuration &configuration,
                                                     TrackingService::Trackers additionalTrackers = {});

} // namespace TovuTrackingServiceFactory
