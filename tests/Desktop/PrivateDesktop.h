#pragma once

#include <QDBusConnection>
#include <QDBusVariant>
#include <QObject>
#include <QProcess>
#include <QStringList>
#include <QThread>
#include <atomic>

// The desktop's place for small icons. Programs wait for its answers, so it needs a thread of its own.
class PrivateTray : public QObject
{
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.kde.StatusNotifierWatcher")
    Q_PROPERTY(bool IsStatusNotifierHostRegistered READ isHostRegistered CONSTANT)
    Q_PROPERTY(int ProtocolVersion READ protocolVersion CONSTANT)
public:
    static bool isHostRegistered() { return true; }
    static int protocolVersion() { return 0; }
    std::atomic<int> icons = 0;

public Q_SLOTS:
    void RegisterStatusNotifierItem(const QString &) { ++icons; }

Q_SIGNALS:
    void StatusNotifierHostRegistered();
};

// What programs ask for the desktop's colours, as the tray above.
class PrivatePortal : public QObject
{
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.freedesktop.portal.Settings")
public:
    std::atomic<uint> colorScheme = 0;

public Q_SLOTS:
    QDBusVariant Read(const QString &group, const QString &key) const;

Q_SIGNALS:
    void SettingChanged(const QString &group, const QString &key, const QDBusVariant &value);
};

// A message bus of the test's own with a desktop on it that keeps what it is asked to show.
// Made before anything looks for the session's bus.
class PrivateDesktop : public QObject
{
    Q_OBJECT
    Q_CLASSINFO("D-Bus Interface", "org.freedesktop.Notifications")
public:
    struct Shown
    {
        uint number;
        QString title;
        QString body;
    };

    PrivateDesktop();
    ~PrivateDesktop() override;

    // Some desktops start late or begin anew.
    void appear();
    void disappear();

    const QList<Shown> &shown() const { return m_shown; }
    QStringList titles() const;
    bool hasTrayIcon() const { return m_tray.icons > 0; }
    // 1 is dark, 2 is light, 0 neither.
    void setColorScheme(uint scheme);
    // Somebody listens to the desktop from now on. Only windows of a real display are heard.
    void startScreenReader();
    // Whether it was told anything.
    bool hasHeard() const { return m_hasHeard; }
    // Opens the notification, which is gone then.
    void click(uint number);

public Q_SLOTS:
    uint Notify(const QString &, uint, const QString &, const QString &title, const QString &body,
                const QStringList &, const QVariantMap &, int);
    void CloseNotification(uint number);

Q_SIGNALS:
    void ActionInvoked(uint number, const QString &action);
    void NotificationClosed(uint number, uint reason);

private:
    Q_SLOT void hear() { m_hasHeard = true; }

    QProcess m_daemon;
    QProcess m_accessibility;
    QDBusConnection m_bus{QString()};
    QThread m_answering;
    PrivateTray m_tray;
    PrivatePortal m_portal;
    QList<Shown> m_shown;
    uint m_last = 0;
    bool m_hasHeard = false;
};
