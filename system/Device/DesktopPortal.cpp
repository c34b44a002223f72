/*
 * Connects to the portal and finds out whether it has an interface by reading that one's version.
 */
#include "DesktopPortal.h"

#include "SessionBus.h"

#include <QDBusMessage>

const QString DesktopPortal::service = QStringLiteral("org.freedesktop.portal.Desktop");
const QString DesktopPortal::path = QStringLiteral("/org/freedesktop/portal/desktop");

QDBusConnection DesktopPortal::bus()
{
    // Qt keeps connections by name, so later calls share this one.
    return connectToSessionBus(QStringLiteral("portal"));
}

bool DesktopPortal::offers(const QString &interface)
{
    constexpr int patience = 2000; // it may have to start first
    QDBusMessage question = QDBusMessage::createMethodCall(
        service, path, QStringLiteral("org.freedesktop.DBus.Properties"), QStringLiteral("Get"));
    question.setArguments({QStringLiteral("org.freedesktop.portal.") + interface, QStringLiteral("version")});
    // Blocks the caller for up to 2 seconds; an error, a time-out and a missing bus all count as
    // no.
    return bus().call(question, QDBus::Block, patience).type() == QDBusMessage::ReplyMessage;
}
