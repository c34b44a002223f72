#pragma once

#include <QPointF>

class QQuickItem;
class QQuickWindow;

// What a user can see and touch, as the window would decide it.
namespace Reach {

// It and all around it are shown, and it has a size.
bool isShown(const QQuickItem *item);
// How far in front it stands: 0 for the page, more for each sheet, menu or pop-up above it.
int layer(const QQuickItem *item);
// Whether a press at this point of the window ends in the item.
bool takesPress(const QQuickItem *item, const QPointF &point);
// What the press ends in; none: nothing listens, or a modal pop-up keeps it.
const QQuickItem *pressedAt(const QQuickWindow *window, const QPointF &point);
// Scrolls what is around the item until its middle can be seen. False when there was nothing to scroll.
bool scrollTo(const QQuickItem *item);
// The part in front that scrolls up and down, if there is one: of several the largest.
QQuickItem *page(const QQuickWindow *window);

} // namespace Reach
