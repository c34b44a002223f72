/*
 * Asks the delegate about each notification and turns the clicked ones into open events. On a
 * click the delegate answers first and may drop the event or add to it. Then the tracking
 * parameters are read from the user info, gaps are filled with fixed texts, and the event goes to
 * the service.
 */
#include "UserNotificationsEventsEmitter.h"

#include "LocalNotificationPayload.h"
#include "TovuTracking/TrackingService.h"

namespace Payload = TovuTrackingLocalNotificationPayloadHelper;

namespace {

// The first of these keys that holds a text.
std::optional<QString> text(const QJsonObject &payload, std::initializer_list<const char *> keys)
{
    for (const char *key : keys) {
        // A missing key or one with a number is passed over, but an empty text counts as found.
        if (const QJsonValue value = payload[QLatin1StringView(key)]; value.isString())
            return value.toString();
    }
    return {};
}

} // namespace

UserNotificationsEventsEmitter::UserNotificationsEventsEmitter(
    TrackingService &service, TovuTrackingNotificationsForwardingDelegate *delegate,
    std::shared_ptr<TovuLoggerDescriptor> logger)
    : QObject(&service), m_service(service), m_delegate(delegate), m_logger(std::move(logger))
{
}

bool UserNotificationsEventsEmitter::willPresent(const TovuTrackingNotification &notification)
{
    // Without a delegate the answer is no.
    return m_delegate && m_delegate->willPresent(notification);
}

void UserNotificationsEventsEmitter::didReceive(const TovuTrackingNotification &notification)
{
    using Answer = TovuTrackingDidReceiveNotificationResponseEvent;
    // A default answer is of the kind Default, so without a delegate every click is reported.
    const Answer answer = m_delegate ? m_delegate->didReceive(notification) : Answer();
    if (answer.kind == Answer::Ignore)
        return;

    // Gives an empty object when the entry is missing or is something else; each lookup below then
    // finds nothing.
    const QJsonObject payload =
        notification.userInfo[QLatin1StringView(Payload::trackingParametersKey)].toObject();
    const auto name = text(payload, {Payload::notificationNameKey});
    // The short key is the second choice: {"type": "promo"} without a notification_category gives
    // the category "promo".
    const auto category = text(payload, {Payload::notificationCategoryKey, "type"});
    // A gap is only logged. The event is still sent, with "unknown" for what is missing.
    if (m_logger && (!name || !category))
        m_logger->log(
            TovuError(QStringLiteral("Notification userInfo is missing tracking payload or its key")));

    // Every trigger but push gives the type "local", the unknown one too.
    OpenNotificationEvent event{.identifier = notification.identifier,
                                .receivedAt = notification.deliveredAt.toUTC().toString(Qt::ISODate),
                                .name = name.value_or(QStringLiteral("unknown")),
                                .category = category.value_or(QStringLiteral("unknown")),
                                .source = text(payload, {Payload::notificationSourceKey, "source"})
                                              .value_or(QString::fromLatin1(Payload::appSource)),
                                .trigger = notification.trigger,
                                .type = notification.trigger == NotificationTrigger::push
                                            ? QStringLiteral("remote")
                                            : QStringLiteral("local")};
    // Parameters that come with the kind Default are left aside.
    if (answer.kind == Answer::DefaultWithAdditionalParameters)
        event.additionalEventParameters = answer.additionalParameters;
    m_service.track(event);
}
