#pragma once

#include <QByteArray>
#include <QString>

// What the desktop lets a window do.
namespace WindowSystem {

// There no window chooses its place, stays behind the others or comes forward by itself.
bool isWayland();
// The desktop's leave for a window to come to the front where it is: a token, good for one time, that comes
// with a click and with each start. Qt takes it from the environment.
void letRise(const QByteArray &token);
QByteArray leave();
// That of this start, which GNOME 43 calls otherwise. First in main(): it makes room for later ones, as the
// environment mustn't grow while other threads read it.
void takeLeave();
// As if the desktop were another: Qt's name for it, or none for the real one.
void pretend(const QString &platform);

} // namespace WindowSystem
