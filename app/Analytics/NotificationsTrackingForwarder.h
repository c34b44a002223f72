#pragma once

#include "TovuTracking/Emitters/UserNotificationsEventsEmitter.h"

#include <QUrl>
#include <functional>

// Opens the link of a clicked notification, and lets only those be reported that carry a name for it.
class NotificationsTrackingForwarder : public TovuTrackingNotificationsForwardingDelegate
{
public:
    explicit NotificationsTrackingForwarder(std::function<void(const QUrl &)> openLink)
        : m_openLink(std::move(openLink))
    {
    }

    // Whoever looks at the application needs no notification of it.
    bool willPresent(const TovuTrackingNotification &) override { return false; }
    TovuTrackingDidReceiveNotificationResponseEvent
    didReceive(const TovuTrackingNotification &notification) override;

private:
    std::function<void(const QUrl &)> m_openLink;
};
