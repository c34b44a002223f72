#pragma once

#include <QJsonObject>
#include <QUrl>
#include <optional>

// What a notification says about itself in its user info.
struct TovuNotificationsPayload
{
    struct Tracking
    {
        std::optional<QString> id;
        std::optional<QString> name;
        QString type;
        QString source;
        bool operator==(const Tracking &) const = default;
    };

    std::optional<QUrl> deepLinkURL; // to open when it is clicked
    std::optional<Tracking> tracking;

    explicit TovuNotificationsPayload(const QJsonObject &userInfo);
    bool operator==(const TovuNotificationsPayload &) const = default;
};
