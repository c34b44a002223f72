/*
 * Gives a notification trigger its text and turns a clicked notification into the parameters of
 * its event. The parameters go through eventValue(), which finds rawText() for the trigger and
 * unwraps the optional.
 */
#include "AppEvents.h"

QString rawText(NotificationTrigger trigger)
{
    switch (trigger) {
    case NotificationTrigger::push:
        return QStringLiteral("push");
    case NotificationTrigger::timeInterval:
        return QStringLiteral("timeInterval");
    case NotificationTrigger::calendar:
        return QStringLiteral("calendar");
    case NotificationTrigger::location:
        return QStringLiteral("location");
    case NotificationTrigger::unknown:
        break;
    }
    // Reached for the unknown trigger and for a value outside the enumeration, so the text is
    // never empty.
    return QStringLiteral("unknown");
}

QJsonObject OpenNotificationEvent::parameters() const
{
    // Without additional parameters their key is missing from the object, not null.
    return {{"notification id", identifier},
            {"received at", receivedAt},
            {"notification name", name},
            {"notification category", category},
            {"notification source", source},
            {"notification trigger", eventValue(trigger)},
            {"additionalEventParameters", eventValue(additionalEventParameters)},
            {"notification type", type}};
}
