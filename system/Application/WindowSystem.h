#pragma once

#include <QString>

// What the desktop lets a window do.
namespace WindowSystem {

// There no window chooses its place, stays behind the others or comes forward by itself.
bool isWayland();
// As if the desktop were another: Qt's name for it, or none for the real one.
void pretend(const QString &platform);

} // namespace WindowSystem
