#include "SessionBus.h"

#include <QFile>

QDBusConnection connectToSessionBus(const QString &name)
{
    // Without an address the bus library would start a bus of its own, which nobody listens to.
    const bool hasBus = qEnvironmentVariableIsSet("DBUS_SESSION_BUS_ADDRESS") ||
                        QFile::exists(qEnvironmentVariable("XDG_RUNTIME_DIR") + QStringLiteral("/bus"));
    return hasBus ? QDBusConnection::connectToBus(QDBusConnection::SessionBus, name) : QDBusConnection(name);
}
