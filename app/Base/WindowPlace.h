#pragma once

class QWindow;

// Gives the window the size it had last time, and remembers the next. The first time it is wide where the
// screen has room.
namespace WindowPlace {

void keep(QWindow *window);

} // namespace WindowPlace
