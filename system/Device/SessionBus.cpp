#include "SessionBus.h"

#include <QFile>
#include <unistd.h>

QDBusConnection connectToSessionBus(const QString &name)
{
    // A timer outside the session isn't told where its bus is.
    const QString usual = QStringLiteral("/run/user/%1/bus").arg(getuid());
    if (!qEnvironmentVariableIsSet("DBUS_SESSION_BUS_ADDRESS") &&
        !qEnvironmentVariableIsSet("XDG_RUNTIME_DIR") && QFile::exists(usual))
        qputenv("DBUS_SESSION_BUS_ADDRESS", "unix:path=" + usual.toUtf8());
    // Without an address the bus library would start a bus of its own, which nobody listens to.
    const bool hasBus = qEnvironmentVariableIsSet("DBUS_SESSION_BUS_ADDRESS") ||
                        QFile::exists(qEnvironmentVariable("XDG_RUNTIME_DIR") + QStringLiteral("/bus"));
    return hasBus ? QDBusConnection::connectToBus(QDBusConnection::SessionBus, name) : QDBusConnection(name);
}
