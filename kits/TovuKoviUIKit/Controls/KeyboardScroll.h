#pragma once

#include <QQuickItem>

// Pages for somebody at the keyboard. What they have to say for themselves stands in KeyboardHints.
namespace KeyboardScroll {

// Everything around an item scrolls until it can be seen.
void reveal(const QQuickItem *item);
// What the arrows, Page Up and Down, Home and End do where nothing else wants them. False when there is
// nothing to scroll.
bool scroll(const QQuickWindow *window, int key);

} // namespace KeyboardScroll
