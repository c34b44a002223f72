#pragma once

#include <QQuickItem>

// Pages for somebody at the keyboard. A Flickable with a false property `followsKeyboard` sees to its place
// itself; one with bars over its ends says how high they are: `coveredAbove`, `coveredBelow`.
namespace KeyboardScroll {

// Everything around an item scrolls until it can be seen.
void reveal(const QQuickItem *item);
// What the arrows, Page Up and Down, Home and End do where nothing else wants them. False when there is
// nothing to scroll.
bool scroll(const QQuickWindow *window, int key);

} // namespace KeyboardScroll
