#pragma once

#include <QDBusConnection>

// What a desktop does for all programs alike, by way of org.freedesktop.portal.Desktop.
namespace DesktopPortal {

extern const QString service;
extern const QString path;

// Not connected where there is no session.
QDBusConnection bus();

// Whether the portal answers and has an interface as "FileChooser": not every desktop brings each of them.
bool offers(const QString &interface);

} // namespace DesktopPortal
