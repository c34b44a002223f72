/*
 * Starts a dbus-daemon of its own and puts a small desktop on it that takes notifications, tray
 * icons and questions about colours. The constructor puts the daemon's address into the
 * environment, so whoever connects to the session bus afterwards lands here. Notifications are
 * handled in the thread of this object and gather in m_shown. Tray and portal answer in
 * m_answering, so a program in the test's thread can block on them without waiting for itself;
 * what both threads touch there is atomic.
 */
#include "PrivateDesktop.h"

#include <QDBusConnectionInterface>
#include <QDBusReply>
#include <csignal>
#include <sys/prctl.h>

namespace {

const QString service = QStringLiteral("org.freedesktop.Notifications");
const QString appearance = QStringLiteral("org.freedesktop.appearance");
const QString colorScheme = QStringLiteral("color-scheme");
const QString screenReader = QStringLiteral("screen reader");

} // namespace

QDBusVariant PrivatePortal::Read(const QString &group, const QString &key) const
{
    // The member colorScheme hides the constant of the same name, so the constant needs the
    // leading colons; the next line means the member.
    const bool isKnown = group == appearance && key == ::colorScheme;
    // The answer is a variant within a variant, as this portal method is known to give. An unknown
    // key yields 99, which is none of the schemes 0 to 2.
    return QDBusVariant(QVariant::fromValue(QDBusVariant(isKnown ? uint(colorScheme) : 99)));
}

PrivateDesktop::PrivateDesktop()
{
    // Runs in the child between fork and exec, where little more than a plain system call is
    // allowed. The setting outlasts the exec.
    m_daemon.setChildProcessModifier([] { prctl(PR_SET_PDEATHSIG, SIGTERM); }); // also when a test crashes
    // Without forking, the daemon stays the direct child that the destructor can kill. The address
    // it prints is read below.
    m_daemon.start(QStringLiteral("dbus-daemon"), {QStringLiteral("--session"), QStringLiteral("--nofork"),
                                                   QStringLiteral("--print-address")});
    if (!m_daemon.waitForReadyRead())
        qFatal("There is no dbus-daemon.");
    const QByteArray address = m_daemon.readLine().trimmed();
    // Must come before the first use of the session bus, because Qt keeps that connection once it
    // is made.
    qputenv("DBUS_SESSION_BUS_ADDRESS", address);
    m_bus = QDBusConnection::connectToBus(QString::fromLatin1(address), QStringLiteral("desktop"));
    m_bus.registerObject(QStringLiteral("/org/freedesktop/Notifications"), this,
                         QDBusConnection::ExportAllSlots | QDBusConnection::ExportAllSignals);
    m_bus.registerObject(QStringLiteral("/StatusNotifierWatcher"), &m_tray,
                         QDBusConnection::ExportAllSlots | QDBusConnection::ExportAllProperties |
                             QDBusConnection::ExportAllSignals);
    qRegisterMetaType<QDBusVariant>();
    m_bus.registerObject(QStringLiteral("/org/freedesktop/portal/desktop"), &m_portal,
                         QDBusConnection::ExportAllSlots | QDBusConnection::ExportAllSignals);
    m_tray.moveToThread(&m_answering);
    m_portal.moveToThread(&m_answering);
    m_answering.start();
    // The names are taken only after the thread runs, so a program that finds one also finds
    // somebody to answer.
    m_bus.registerService(QStringLiteral("org.kde.StatusNotifierWatcher"));
    m_bus.registerService(QStringLiteral("org.freedesktop.portal.Desktop"));
    appear();
}

PrivateDesktop::~PrivateDesktop()
{
    // The connection goes first so that no new calls arrive. Then the thread has to end before its
    // objects and the QThread itself are destroyed, and the daemon goes after its users.
    QDBusConnection::disconnectFromBus(QStringLiteral("desktop"));
    m_answering.quit();
    m_answering.wait();
    QDBusConnection::disconnectFromBus(screenReader);
    m_daemon.kill();
    m_daemon.waitForFinished();
    m_accessibility.waitForFinished(); // it ends with the session's bus
}

void PrivateDesktop::appear()
{
    // Only the name comes and goes; the registered object and the list of notifications stay as
    // they are.
    m_bus.registerService(service);
}

void PrivateDesktop::disappear()
{
    m_bus.unregisterService(service);
}

QStringList PrivateDesktop::titles() const
{
    QStringList titles;
    for (const Shown &notification : m_shown)
        titles.append(notification.title);
    return titles;
}

void PrivateDesktop::setColorScheme(uint scheme)
{
    // Stored before the signal goes out, so a program that answers the signal with Read() already
    // gets the new value.
    m_portal.colorScheme = scheme;
    // The portal lives in the other thread, so the signal is sent from there.
    QMetaObject::invokeMethod(&m_portal, [this, scheme] {
        Q_EMIT m_portal.SettingChanged(appearance, colorScheme, QDBusVariant(scheme));
    });
}

void PrivateDesktop::startScreenReader()
{
    m_accessibility.start(QStringLiteral("/usr/libexec/at-spi-bus-launcher"),
                          {QStringLiteral("--launch-immediately"), QStringLiteral("--screen-reader=1")});
    const QString launcher = QStringLiteral("org.a11y.Bus");
    while (!m_bus.interface()->isServiceRegistered(launcher)) {
        // Waits up to 10 milliseconds between two looks, and also notices when the launcher has
        // ended or never started.
        m_accessibility.waitForFinished(10);
        if (m_accessibility.state() == QProcess::NotRunning)
            qFatal("There is no accessibility bus: %s", qPrintable(m_accessibility.errorString()));
    }
    // Accessibility has a bus of its own, and the launcher on the session bus only tells its
    // address.
    const QDBusReply<QString> address = m_bus.call(QDBusMessage::createMethodCall(
        launcher, QStringLiteral("/org/a11y/bus"), launcher, QStringLiteral("GetAddress")));
    // Programs say nothing before somebody has asked for it.
    const QString registry = QStringLiteral("org.a11y.atspi.Registry");
    QDBusMessage wish = QDBusMessage::createMethodCall(registry, QStringLiteral("/org/a11y/atspi/registry"),
                                                       registry, QStringLiteral("RegisterEvent"));
    wish << QStringLiteral("object:") << QStringList() << QString();
    QDBusConnection bus = QDBusConnection::connectToBus(address, screenReader);
    // Connected before the wish is sent, so that nothing said right after it is missed. The empty
    // service and path accept any sender.
    bus.connect({}, {}, QStringLiteral("org.a11y.atspi.Event.Object"), QStringLiteral("StateChanged"), this,
                SLOT(hear()));
    const QDBusMessage answer = bus.call(wish);
    if (answer.type() != QDBusMessage::ReplyMessage)
        qFatal("Nobody can listen: %s", qPrintable(answer.errorMessage()));
}

void PrivateDesktop::click(uint number)
{
    // Sent before the closing, since a program may forget the number as soon as it hears that the
    // notification is gone.
    Q_EMIT ActionInvoked(number, QStringLiteral("default"));
    CloseNotification(number);
}

uint PrivateDesktop::Notify(const QString &, uint, const QString &, const QString &title, const QString &body,
                            const QStringList &, const QVariantMap &, int)
{
    // Counts up before use, so the first number is 1; the protocol does not allow 0. The number to
    // be replaced is ignored, and each call adds an entry.
    m_shown.append({++m_last, title, body});
    return m_last;
}

void PrivateDesktop::CloseNotification(uint number)
{
    m_shown.removeIf([number](const Shown &notification) { return notification.number == number; });
    // Goes out even if no entry had this number. In the protocol 3 means closed by a call, and
    // click() reports the same since it ends here.
    Q_EMIT NotificationClosed(number, 3);
}
