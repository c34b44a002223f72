/*
 * Handles a click on a notification in two independent steps: first it opens the deep link, if the
 * payload has one, then it decides whether the click is reported.
 */
#include "NotificationsTrackingForwarder.h"

#include "TovuNotifications/TovuNotificationsPayload.h"
#include "TovuTracking/Emitters/LocalNotificationPayload.h"

namespace Payload = TovuTrackingLocalNotificationPayloadHelper;

TovuTrackingDidReceiveNotificationResponseEvent
NotificationsTrackingForwarder::didReceive(const TovuTrackingNotification &notification)
{
    if (const auto link = TovuNotificationsPayload(notification.userInfo).deepLinkURL)
        m_openLink(*link);

    const QJsonObject parameters =
        notification.userInfo[QLatin1StringView(Payload::trackingParametersKey)].toObject();
    // Missing parameters read as an empty object, so such a click is ignored in the reports
    // although its link was opened.
    const bool named = parameters[QLatin1StringView(Payload::notificationNameKey)].isString();
    return {.kind = named ? TovuTrackingDidReceiveNotificationResponseEvent::Default
                          : TovuTrackingDidReceiveNotificationResponseEvent::Ignore};
}
