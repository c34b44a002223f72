#pragma once

#include "AppEvents.h"

#include "TovuLogger/TovuLogger.h"

#include <QDateTime>
#include <QObject>

class TrackingService;

// A notification of this application, as the system tells of it.
struct TovuTrackingNotification
{
    QString identifier;
    QJsonObject userInfo; // what was given with it
    QDateTime deliveredAt;
    NotificationTrigger trigger = NotificationTrigger::unknown;
};

// What becomes of the event for a clicked notification.
struct TovuTrackingDidReceiveNotificationResponseEvent
{
    enum Kind { Default, DefaultWithAdditionalParameters, Ignore };
    Kind kind = Default;
    QJsonObject additionalParameters = {};
};

// The application's own say in its notifications.
class TovuTrackingNotificationsForwardingDelegate
{
public:
    virtual ~TovuTrackingNotificationsForwardingDelegate() = default;

    // Whether a notification shows although the application is in the foreground.
    virtual bool willPresent(const TovuTrackingNotification &) = 0;
    virtual TovuTrackingDidReceiveNotificationResponseEvent didReceive(const TovuTrackingNotification &) = 0;
};

// Hears of the application's notifications and reports the clicked ones.
class UserNotificationsEventsEmitter : public QObject
{
    Q_OBJECT
public:
    // Both must outlive it; it lives with the service.
    UserNotificationsEventsEmitter(TrackingService &service,
                                   TovuTrackingNotificationsForwardingDelegate *delegate,
                                   std::shared_ptr<TovuLoggerDescriptor> logger = {});

    bool willPresent(const TovuTrackingNotification &notification);
    void didReceive(const TovuTrackingNotification &notification);

private:
    TrackingService &m_service;
    TovuTrackingNotificationsForwardingDelegate *m_delegate;
    std::shared_ptr<TovuLoggerDescriptor> m_logger;
};
