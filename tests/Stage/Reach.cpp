/*
 * Works out from the item tree where a press would land, how far in front an item lies, and what
 * has to scroll to show it. pressIn searches from front to back for pressedAt, and takesPress
 * compares the taker with the item that was meant. layer gives each child of the overlay a number
 * by its painting order, which page uses to stay in the front one. Only scrollTo changes the
 * window, so places measured before it may no longer hold.
 */
#include "Reach.h"

#include "DesignSystem/Controls/KeyboardHints.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <algorithm>

namespace {

// From back to front.
QList<QQuickItem *> painted(const QQuickItem *item)
{
    // Items with the same z are painted in the order of the children, which a stable sort keeps.
    QList<QQuickItem *> children = item->childItems();
    std::stable_sort(children.begin(), children.end(),
                     [](const QQuickItem *a, const QQuickItem *b) { return a->z() < b->z(); });
    return children;
}

bool isOverlay(const QQuickItem *item)
{
    return item->inherits("QQuickOverlay");
}

// While a modal pop-up is there, also a fading one, nothing behind it gets a press.
bool isModal(const QQuickItem *item)
{
    // `modal` belongs to the pop-up, which is the parent object of this item, not the item around
    // it.
    return item->inherits("QQuickPopupItem") && item->parent() && item->parent()->property("modal").toBool();
}

// What sees to its place itself shows pages or cards side by side.
bool isPage(const QQuickItem *item)
{
    const QObjectList &children = item->children();
    return item->inherits("QQuickFlickable") && item->property("interactive").toBool() &&
           !item->property("snapMode").toInt() &&
           std::none_of(children.begin(), children.end(), [](const QObject *child) {
               return child->inherits("KeyboardHints") && !child->property("followsKeyboard").toBool();
           });
}

// Handlers (drags, taps, wheels) on an item that is nothing else let a press through to what lies below.
bool hasOnlyHandlers(const QQuickItem *item)
{
    if (item->inherits("WheelTurn"))
        return true;
    const QObjectList &children = item->children();
    const auto isHandler = [](const QObject *child) { return child->inherits("QQuickPointerHandler"); };
    return !item->inherits("QQuickMouseArea") && !item->inherits("QQuickControl") &&
           !item->inherits("QQuickFlickable") && std::any_of(children.begin(), children.end(), isHandler);
}

// A MouseArea has a say of its own about being enabled.
bool listens(const QQuickItem *item)
{
    // The overlay spans the window. If it counted as listening, it would take the presses meant
    // for the page.
    return item->acceptedMouseButtons() & Qt::LeftButton && item->property("enabled").toBool() &&
           !isOverlay(item) && !hasOnlyHandlers(item);
}

// Stopped without a taker means that a modal pop-up swallowed the press.
struct Press
{
    const QQuickItem *taker = nullptr;
    bool stopped = false;
};

Press pressIn(const QQuickItem *item, const QPointF &point)
{
    if (!item->isVisible() || !item->isEnabled())
        return {};
    // Children can reach beyond an item that doesn't clip, so a point outside rules out the item
    // itself but not yet its children.
    const bool inside = item->contains(item->mapFromScene(point));
    if (item->clip() && !inside)
        return {};
    const auto children = painted(item);
    for (auto child = children.crbegin(); child != children.crend(); ++child) {
        if (const Press press = pressIn(*child, point); press.stopped)
            return press;
    }
    if (inside && listens(item))
        return {item, true};
    // A modal pop-up stops the press wherever the point lies, also beside it.
    return {nullptr, isModal(item)};
}

} // namespace

bool Reach::isShown(const QQuickItem *item)
{
    if (item->width() <= 0 || item->height() <= 0)
        return false;
    // Each opacity is judged alone, not their product: 0.6 within 0.6 still counts as shown.
    for (; item; item = item->parentItem()) {
        if (!item->isVisible() || item->opacity() < 0.5)
            return false;
    }
    return true;
}

int Reach::layer(const QQuickItem *item)
{
    // The item that the overlay paints third gives 3, as does everything inside it; the page gives
    // 0.
    for (; item->parentItem(); item = item->parentItem()) {
        if (isOverlay(item->parentItem()))
            return 1 + int(painted(item->parentItem()).indexOf(item));
    }
    return 0;
}

bool Reach::takesPress(const QQuickItem *item, const QPointF &point)
{
    const QQuickItem *taker = pressedAt(item->window(), point);
    // The taker may be a part of the item, or something around it, like the button around a label.
    return taker && (taker == item || item->isAncestorOf(taker) || taker->isAncestorOf(item));
}

const QQuickItem *Reach::pressedAt(const QQuickWindow *window, const QPointF &point)
{
    return pressIn(window->contentItem(), point).taker;
}

bool Reach::scrollTo(const QQuickItem *item)
{
    bool scrolled = false;
    for (QQuickItem *around = item->parentItem(); around; around = around->parentItem()) {
        if (!around->inherits("QQuickFlickable"))
            continue;
        // Measured anew for each flickable from the inside out, since scrolling an inner one has
        // moved the item. It is a place in the visible area, not in the content.
        const QPointF middle = item->mapToItem(around, item->boundingRect().center());
        // Pages stand still.
        const bool showsOneAtATime = around->property("snapMode").toInt() == 2;
        // So does what is only drawn aside to uncover something.
        const bool standsStill = showsOneAtATime || (!around->inherits("QQuickItemView") &&
                                                     !KeyboardHints::of(around).followsKeyboard);
        // A bar at the foot of a page covers its margin.
        const auto scroll = [&](const char *offset, const char *content, const char *origin, qreal place,
                                qreal whole, qreal margin) {
            const qreal length = whole - margin;
            // At the edge of a row, buttons appear under the mouse.
            const bool isRow = around->property(content).toReal() > length && !standsStill;
            // With a length of 300 the edge is 56, and a middle from 56 up to 244 is left alone;
            // with 100 it is 25.
            const qreal edge = isRow ? std::min(56.0, length / 4) : 0;
            if (place >= edge && place < length - edge)
                return;
            const qreal first = around->property(origin).toReal();
            // Never below `first`, also when the content is shorter than the room: std::clamp
            // needs its bounds in order.
            const qreal last = std::max(first, first + around->property(content).toReal() - length);
            const qreal from = around->property(offset).toReal();
            // Brings the item to the middle. With a height of 600, a margin of 100 and content of
            // 1200, a place of 700 seen from 0 gives 700 - 250 = 450, within 0 to 700.
            const qreal to = std::clamp(from + place - length / 2, first, last);
            scrolled = scrolled || to != from;
            around->setProperty(offset, to);
        };
        scroll("contentY", "contentHeight", "originY", middle.y(), around->height(),
               around->property("bottomMargin").toReal());
        scroll("contentX", "contentWidth", "originX", middle.x(), around->width(), 0);
    }
    return scrolled;
}

QQuickItem *Reach::page(const QQuickWindow *window)
{
    QQuickItem *found = nullptr;
    int front = 0;
    const auto area = [](const QQuickItem *item) { return item->width() * item->height(); };
    const auto search = [&](const auto &self, QQuickItem *item) -> void {
        if (!item->isVisible() || item->opacity() < 0.5)
            return;
        const int depth = layer(item);
        // A layer further in front drops what was found behind it. If a sheet has nothing to
        // scroll, the result is null, not the page below it.
        if (depth > front) {
            front = depth;
            found = nullptr;
        }
        // The content has to be more than 20 higher than its view. Of several the largest wins,
        // and of equals the first.
        if (depth == front && isPage(item) &&
            item->property("contentHeight").toReal() > item->height() + 20 &&
            (!found || area(item) > area(found)))
            found = item;
        for (QQuickItem *child : item->childItems())
            self(self, child);
    };
    search(search, window->contentItem());
    return found;
}
