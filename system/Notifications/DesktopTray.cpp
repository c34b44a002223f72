/*
 * Follows whether the desktop has a host for tray icons. look() asks the watcher service without
 * blocking, once at the start and again whenever that service changes its owner or a host comes or
 * goes. Only the answers change the state.
 */
#include "DesktopTray.h"

#include "system/Device/SessionBus.h"

#include <QDBusMessage>
#include <QDBusPendingCallWatcher>
#include <QDBusPendingReply>
#include <QDBusServiceWatcher>
#include <QDBusVariant>

namespace {

const QString watcher = QStringLiteral("org.kde.StatusNotifierWatcher");
const QString watcherPath = QStringLiteral("/StatusNotifierWatcher");

} // namespace

DesktopTray::DesktopTray(QObject *parent)
    : QObject(parent), m_bus(connectToSessionBus(QStringLiteral("tray %1").arg(quintptr(this))))
{
    if (!m_bus.isConnected())
        return;
    // Only with a bus, as otherwise no answer would ever end the waiting.
    m_isAwaited = true;
    auto *service = new QDBusServiceWatcher(watcher, m_bus, QDBusServiceWatcher::WatchForOwnerChange, this);
    connect(service, &QDBusServiceWatcher::serviceOwnerChanged, this, &DesktopTray::look);
    for (const char *signal : {"StatusNotifierHostRegistered", "StatusNotifierHostUnregistered"})
        m_bus.connect(watcher, watcherPath, watcher, QLatin1String(signal), this, SLOT(look()));
    // After the subscriptions, so that no change slips in between.
    look();
}

DesktopTray::~DesktopTray()
{
    QDBusConnection::disconnectFromBus(m_bus.name());
}

void DesktopTray::look()
{
    QDBusMessage call = QDBusMessage::createMethodCall(
        watcher, watcherPath, QStringLiteral("org.freedesktop.DBus.Properties"), QStringLiteral("Get"));
    call.setArguments({watcher, QStringLiteral("IsStatusNotifierHostRegistered")});
    auto *answer = new QDBusPendingCallWatcher(m_bus.asyncCall(call), this);
    connect(answer, &QDBusPendingCallWatcher::finished, this, [this, answer] {
        answer->deleteLater();
        const QDBusPendingReply<QDBusVariant> reply = *answer;
        // An error, as when no watcher runs, counts as no tray.
        const bool isAvailable = !reply.isError() && reply.value().variant().toBool();
        // In a statement of its own, as behind the || it could be skipped. Listeners already find
        // the waiting over.
        const bool isFirst = std::exchange(m_isAwaited, false);
        if (std::exchange(m_isAvailable, isAvailable) != isAvailable || isFirst)
            Q_EMIT isAvailableChanged();
    });
}
