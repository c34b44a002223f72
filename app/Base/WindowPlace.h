#pragma once

class QWindow;

// Gives the window the size it had last time, and remembers the next.
namespace WindowPlace {

void keep(QWindow *window);

} // namespace WindowPlace
