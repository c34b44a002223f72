#pragma once

#include "NotificationRequest.h"

#include "system/Application/Shared.h"

#include <QFuture>
#include <QMap>
#include <QPromise>
#include <QSet>
#include <QTimer>
#include <functional>
#include <memory>

class DesktopNotifications;

// Shows notifications on the desktop when their time has come, if the user allowed it. What waits and what
// was shown outlives the program.
class NotificationCenter : public QObject, public Shared<NotificationCenter>
{
    Q_OBJECT
public:
    enum class AuthorizationStatus { notDetermined, denied, authorized, provisional };
    Q_ENUM(AuthorizationStatus)

    // `file` keeps the requests; without one they are gone when the program ends.
    explicit NotificationCenter(const QString &file = {});
    ~NotificationCenter() override;

    AuthorizationStatus authorizationStatus() const;
    // The user's own choice, made in the settings.
    void setAuthorizationStatus(AuthorizationStatus status);

    // Whether notifications may be shown. The user is asked once; a known answer comes at once.
    QFuture<bool> requestAuthorization();
    // The interface has to ask the user now, and to hand the answer back.
    bool isAsking() const { return m_question != nullptr; }
    void answer(bool allowed);

    void add(const NotificationRequest &request);
    QList<NotificationRequest> pendingRequests() const { return m_pending.values(); }
    // All waiting ones whose identifier begins so. What is due already is on its way.
    void removePendingRequests(const QString &prefix);

    QList<DeliveredNotification> deliveredNotifications() const { return m_delivered.values(); }
    // Takes them off the desktop.
    void removeAllDeliveredNotifications();

    // Something happened since the user last looked.
    bool hasBadge() const { return m_badge; }
    void setBadge(bool badge);

    // Asked while the user looks at the application; without it nothing is shown then.
    std::function<bool(const DeliveredNotification &)> showsInForeground;

    // Shows what is due. Happens by itself, and has to be called only when a test set the clock.
    void check();

Q_SIGNALS:
    void authorizationStatusChanged();
    void isAskingChanged();
    void badgeChanged();
    void delivered(const QString &identifier);
    // The user clicked a notification, also one that an earlier run had shown.
    void clicked(const DeliveredNotification &notification);

private:
    DesktopNotifications &desktop();
    void load();
    void save();
    void saveSoon();
    void waitForNext();
    bool isWanted(const NotificationRequest &request) const;
    void deliver(const NotificationRequest &request);
    void removeDelivered(const QString &kind);

    const QString m_file;
    QMap<QString, NotificationRequest> m_pending; // by identifier; dates are those of the clock on the wall
    QMap<QString, DeliveredNotification> m_delivered; // by the desktop's name for it
    QSet<QString> m_underway;                         // identifiers handed to the desktop
    QSet<QString> m_tooLate;                          // of these: taken back before the desktop had them
    std::unique_ptr<DesktopNotifications> m_desktop;
    std::unique_ptr<QPromise<bool>> m_question;
    QTimer m_next;
    QTimer m_saving;
    bool m_badge = false;
};
