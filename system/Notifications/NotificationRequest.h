#pragma once

#include <QDateTime>
#include <QJsonObject>
#include <QString>

// Something to tell the user at a certain moment.
struct NotificationRequest
{
    QString identifier; // a newer request takes the place of a waiting one of this name
    QString title;
    QString body = {};
    // What the clock on the wall shows then: 12:00 stays 12:00 when the clocks change or the user travels.
    QDateTime date = {};
    QJsonObject userInfo = {}; // comes back with a click
    // On the desktop a newer one of a kind takes the older one's place. None: it is the only one.
    QString kind = {};

    bool operator==(const NotificationRequest &) const = default;
};

// One that was shown.
struct DeliveredNotification
{
    QString identifier;
    QDateTime deliveredAt;
    QJsonObject userInfo;
    QString kind = {};

    bool operator==(const DeliveredNotification &) const = default;
};
