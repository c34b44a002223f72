#pragma once

#include "TovuTracking/EventValue.h"

#include <optional>

// The events that are sent without any caller.
struct InstallAppEvent
{
    static constexpr const char *eventName = "install app";
};
struct LaunchAppEvent
{
    static constexpr const char *eventName = "launch app";
};
struct OpenAppEvent
{
    static constexpr const char *eventName = "open app";
};
struct BackgroundAppEvent
{
    static constexpr const char *eventName = "background app";
};
struct UserScreenshotEvent
{
    static constexpr const char *eventName = "screenshot";
};

// What made a notification appear.
enum class NotificationTrigger { push, timeInterval, calendar, location, unknown };
QString rawText(NotificationTrigger trigger);

// The user clicked a notification.
struct OpenNotificationEvent
{
    static constexpr const char *eventName = "open notification";

    QString identifier;
    QString receivedAt;
    QString name;
    QString category;
    QString source;
    NotificationTrigger trigger = NotificationTrigger::unknown;
    std::optional<QJsonObject> additionalEventParameters = {};
    QString type; // "remote" or "local"

    QJsonObject parameters() const;
};
