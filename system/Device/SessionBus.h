#pragma once

#include <QDBusConnection>

// A connection of its own to the bus of the user's session; not connected where there is no such bus.
QDBusConnection connectToSessionBus(const QString &name);
