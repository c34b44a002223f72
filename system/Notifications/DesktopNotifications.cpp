/*
 * Shows notifications through D-Bus and tells what becomes of them. The constructor subscribes to
 * the service's signals; show() sends a request and later gives its callback a name made of the
 * bus id, the sender and the sender's number. clicked, dismissed and close() use the same name, so
 * it can be stored and compared. Signals may concern other programs' notifications, and receivers
 * have to look for names they know.
 */
#include "DesktopNotifications.h"

#include "system/Application/WindowSystem.h"
#include "system/Device/SessionBus.h"

#include <QDBusConnectionInterface>
#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>

namespace {

const QString service = QStringLiteral("org.freedesktop.Notifications");
const QString path = QStringLiteral("/org/freedesktop/Notifications");
const QString connectionName = QStringLiteral("notifications");

} // namespace

DesktopNotifications::DesktopNotifications() : m_bus(connectToSessionBus(connectionName))
{
    // Without a bus nothing is subscribed, and m_busId stays empty.
    if (!m_bus.isConnected())
        return;
    // Numbers begin anew with each service, and names of services with each session.
    const QDBusMessage id = m_bus.call(QDBusMessage::createMethodCall(QStringLiteral("org.freedesktop.DBus"),
                                                                      QStringLiteral("/org/freedesktop/DBus"),
                                                                      QStringLiteral("org.freedesktop.DBus"),
                                                                      QStringLiteral("GetId")),
                                       QDBus::Block, 1000);
    m_busId = id.arguments().value(0).toString();
    // The QDBusMessage at the end of the slot isn't an argument of the signal: Qt adds it, and
    // name() takes the sender from it.
    m_bus.connect(service, path, service, QStringLiteral("ActionInvoked"), this,
                  SLOT(actionInvoked(uint, QString, QDBusMessage)));
    m_bus.connect(service, path, service, QStringLiteral("NotificationClosed"), this,
                  SLOT(notificationClosed(uint, uint, QDBusMessage)));
    m_bus.connect(service, path, service, QStringLiteral("ActivationToken"), this,
                  SLOT(activationToken(uint, QString)));
}

DesktopNotifications::~DesktopNotifications()
{
    QDBusConnection::disconnectFromBus(connectionName);
}

QString DesktopNotifications::name(uint number, const QDBusMessage &from) const
{
    QString sender = from.service();
    if (sender.isEmpty()) // newer versions of Qt don't tell who replied
        sender = m_bus.interface()->serviceOwner(service).value();
    // Such as ":1.42" and 7 after the bus id. Replies and signals must give the same text, else a
    // click wouldn't find its notification.
    return QStringLiteral("%1 %2 %3").arg(m_busId, sender).arg(number);
}

void DesktopNotifications::show(const QString &title, const QString &body, const Shown &shown)
{
    QDBusMessage call = QDBusMessage::createMethodCall(service, path, service, QStringLiteral("Notify"));
    // 0u replaces no earlier notification, and -1 leaves the duration to the desktop. The
    // "default" action is what a click on the notification itself invokes; its label is empty.
    call.setArguments({QStringLiteral("Nomivo"), 0u, QStringLiteral("nomivo"), title,
                       body.toHtmlEscaped(), // the body may hold markup
                       QStringList{QStringLiteral("default"), QString()},
                       QVariantMap{{QStringLiteral("desktop-entry"), QStringLiteral("nomivo")}}, -1});
    // A child of this object: if that goes before the reply, the callback isn't called.
    auto *watcher = new QDBusPendingCallWatcher(m_bus.asyncCall(call), this);
    connect(watcher, &QDBusPendingCallWatcher::finished, this, [this, watcher, shown] {
        watcher->deleteLater();
        const QDBusPendingReply<uint> reply = *watcher;
        shown(reply.isError() ? std::nullopt : std::optional(name(reply.value(), reply.reply())));
    });
}

void DesktopNotifications::close(const QString &name)
{
    const QStringList parts = name.split(u' ');
    // A name from an earlier session is ignored, since its number may belong to something else by
    // now.
    if (parts.size() != 3 || parts[0] != m_busId)
        return;
    // Sent to the very sender that gave the number. A service that has started anew counts afresh,
    // and the same number there could be another notification.
    QDBusMessage call =
        QDBusMessage::createMethodCall(parts[1], path, service, QStringLiteral("CloseNotification"));
    call.setArguments({parts[2].toUInt()});
    m_bus.send(call);
}

void DesktopNotifications::actionInvoked(uint number, const QString &action, const QDBusMessage &message)
{
    if (action == QLatin1String("default"))
        Q_EMIT clicked(name(number, message));
}

void DesktopNotifications::notificationClosed(uint number, uint reason, const QDBusMessage &message)
{
    constexpr uint expired = 1; // it may still stand in the desktop's list and be clicked there
    if (reason != expired)
        Q_EMIT dismissed(name(number, message));
}

void DesktopNotifications::activationToken(uint, const QString &token)
{
    WindowSystem::letRise(token.toUtf8()); // comes right before a click
}
