#pragma once

#include "Hands.h"

// A window in the hands of somebody who has no mouse.
namespace Keyboard {

// Goes to a thing with Tab, or with the arrows where they lead to it, and presses it.
void press(Hands &hands, const QString &name, Qt::Key key = Qt::Key_Space,
           const Hands::Place &place = Hands::Place::current());

// Goes round the window once with Tab, and comes back to where the keyboard was. Tells what a mouse can press
// and the keyboard doesn't reach, where nobody sees on what the keyboard is, and where it jumps about.
QStringList complaints(Hands &hands);

} // namespace Keyboard
