#pragma once

#include "TovuApp/AppService.h"
#include "TovuExperiments/ExperimentsService.h"
#include "TovuTracking/TrackingService.h"

// The services behind events and flags, as Nomivo uses them.
namespace Analytics {

// Events go to the addresses in the settings NOMIVO_ANALYTICS_URL, NOMIVO_APP_ANALYTICS_URL and
// NOMIVO_ATTRIBUTION_URL. Without an address they stay in "events.jsonl" beside the user's data, and in
// production they go nowhere.
std::unique_ptr<TrackingService> makeTracking(const AppService &app, const TovuLoggerFactory *loggerFactory,
                                              TrackingService::Trackers additionalTrackers = {});

// Flags come from the file that ships, or from the one that NOMIVO_EXPERIMENTS names.
std::unique_ptr<ExperimentsService> makeExperiments(const AppService &app,
                                                    const TovuLoggerFactory *loggerFactory);

} // namespace Analytics
