#include "NotificationsTrackingForwarder.h"

#include "TovuTracking/Emitters/LocalNotificationPayload.h"

namespace Payload = TovuTrackingLocalNotificationPayloadHelper;

TovuTrackingDidReceiveNotificationResponseEvent
NotificationsTrackingForwarder::didReceive(const TovuTrackingNotification &notification)
{
    const QUrl link(notification.userInfo[u"launchUrl"].toString(), QUrl::StrictMode);
    if (link.isValid() && !link.isEmpty())
        m_openLink(link);

    const QJsonObject parameters =
        notification.userInfo[QLatin1StringView(Payload::trackingParametersKey)].toObject();
    const bool named = parameters[QLatin1StringView(Payload::notificationNameKey)].isString();
    return {.kind = named ? TovuTrackingDidReceiveNotificationResponseEvent::Default
                          : TovuTrackingDidReceiveNotificationResponseEvent::Ignore};
}
