#include "UserNotificationsEventsEmitter.h"

#include "LocalNotificationPayload.h"
#include "TovuTracking/TrackingService.h"

namespace Payload = TovuTrackingLocalNotificationPayloadHelper;

namespace {

// The first of these keys that holds a text.
std::optional<QString> text(const QJsonObject &payload, std::initializer_list<const char *> keys)
{
    for (const char *key : keys) {
        if (const QJsonValue value = payload[QLatin1StringView(key)]; value.isString())
            return value.toString();
    }
    return {};
}

} // namespace

UserNotificationsEventsEmitter::UserNotificationsEventsEmitter(
    TrackingService &service, TovuTrackingNotificationsForwardingDelegate *delegate)
    : QObject(&service), m_service(service), m_delegate(delegate)
{
}

bool UserNotificationsEventsEmitter::willPresent(const TovuTrackingNotification &notification)
{
    return m_delegate && m_delegate->willPresent(notification);
}

void UserNotificationsEventsEmitter::didReceive(const TovuTrackingNotification &notification)
{
    using Answer = TovuTrackingDidReceiveNotificationResponseEvent;
    const Answer answer = m_delegate ? m_delegate->didReceive(notification) : Answer();
    if (answer.kind == Answer::Ignore)
        return;

    const QJsonObject payload =
        notification.userInfo[QLatin1StringView(Payload::trackingParametersKey)].toObject();
    OpenNotificationEvent event{
        .identifier = notification.identifier,
        .receivedAt = notification.deliveredAt.toUTC().toString(Qt::ISODate),
        .name = text(payload, {Payload::notificationNameKey}).value_or(QStringLiteral("unknown")),
        .category =
            text(payload, {Payload::notificationCategoryKey, "type"}).value_or(QStringLiteral("unknown")),
        .source = text(payload, {Payload::notificationSourceKey, "source"})
                      .value_or(QString::fromLatin1(Payload::appSource)),
        .trigger = notification.trigger,
        .type = notification.trigger == NotificationTrigger::push ? QStringLiteral("remote")
                                                                  : QStringLiteral("local")};
    if (answer.kind == Answer::DefaultWithAdditionalParameters)
        event.additionalEventParameters = answer.additionalParameters;
    m_service.track(event);
}
