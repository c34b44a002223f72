#pragma once

class QWindow;

// Gives the window the place it had last time, its size or the whole screen, and remembers the next. The
// first time it is wide where the screen has room.
namespace WindowPlace {

void keep(QWindow *window);
void show(QWindow *window);
// From wherever it is, as large as it was.
void bringToFront(QWindow *window);

} // namespace WindowPlace
