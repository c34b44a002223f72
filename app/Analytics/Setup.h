#pragma once

#include "AuthManager.h"

#include "TovuApp/AppService.h"
#include "TovuExperiments/ExperimentsService.h"
#include "TovuNotifications/NotificationsService.h"
#include "TovuTracking/TrackingService.h"

// The services behind events and flags, as Nomivo uses them.
namespace Analytics {

// The push service is at NOMIVO_PUSH_URL, else in the local backend.
std::unique_ptr<NotificationsService> makePushService(const AppService &app, NotificationCenter &center,
                                                      const TovuLoggerFactory *loggerFactory);

// Events go to the addresses in the settings NOMIVO_ANALYTICS_URL, NOMIVO_APP_ANALYTICS_URL and
// NOMIVO_ATTRIBUTION_URL. Without an address they stay in "events.jsonl" beside the user's data, and in
// production they go nowhere. The push service, if there is one, gets some of what is known about the user.
std::unique_ptr<TrackingService> makeTracking(const AppService &app, const TovuLoggerFactory *loggerFactory,
                                              NotificationsService *pushService = nullptr);

// The account at the cloud service, NOMIVO_SIGN_IN_URL; kept like the events.
std::unique_ptr<AuthManager> makeSignIn(const AppService &app);

// Flags come from the file that ships, below the one that NOMIVO_EXPERIMENTS names.
std::unique_ptr<ExperimentsService> makeExperiments(const AppService &app,
                                                    const TovuLoggerFactory *loggerFactory);

} // namespace Analytics
