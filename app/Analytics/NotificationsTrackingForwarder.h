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

    // A window in front doesn't mean that somebody sits there, nor that he thinks of what he wanted to be
    // reminded of.
    bool willPresent(const TovuTrackingNotification &) override { return true; }
    TovuTrackingDidReceiveNotificationResponseEvent
    didReceive(const TovuTrackingNotification &notification) override;

private:
    std::function<void(const QUrl &)> m_openLink;
};
