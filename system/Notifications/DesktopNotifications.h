#pragma once

#include <QDBusConnection>
#include <QObject>
#include <functional>
#include <optional>

class QDBusMessage;

// The notification service of a Linux desktop, org.freedesktop.Notifications.
class DesktopNotifications : public QObject
{
    Q_OBJECT
public:
    DesktopNotifications();
    ~DesktopNotifications() override;

    // Answers a name for what is shown now, unique for all time, or nothing when no desktop took it.
    using Shown = std::function<void(const std::optional<QString> &name)>;
    void show(const QString &title, const QString &body, const Shown &shown);
    void close(const QString &name);

Q_SIGNALS:
    void clicked(const QString &name);
    void dismissed(const QString &name); // by the user, or by close()

private Q_SLOTS:
    void actionInvoked(uint number, const QString &action, const QDBusMessage &message);
    void notificationClosed(uint number, uint reason, const QDBusMessage &message);
    void activationToken(uint number, const QString &token);

private:
    QString name(uint number, const QDBusMessage &from) const;

    QDBusConnection m_bus;
    QString m_busId;
};
