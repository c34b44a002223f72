/*
 * Scrolls Flickables for the keyboard, either until an item is in view or by a key's step. reveal
 * climbs from the item through the pages around it, and scroll looks for one page, starting at the
 * item with the focus. Both measure a page with Way, which keeps targets within the ends and
 * starts the motion. Pages take part only if their KeyboardHints let them follow the keyboard.
 */
#include "KeyboardScroll.h"

#include "DesignSystem/Controls/ItemKind.h"
#include "DesignSystem/Controls/KeyboardHints.h"
#include "DesignSystem/Motion/Motion.h"

#include <QPropertyAnimation>
#include <QQuickWindow>
#include <algorithm>

namespace {

constexpr qreal line = 80;
constexpr qreal margin = 24; // what is reached shows a little of its neighbours

// One direction of a Flickable: how far it has scrolled, and how far it can.
class Way
{
public:
    // A snapshot: now keeps the old place after go, and reveal relies on that. With a height of
    // 600, contents of 1000 and margins of 20 above and 30 below, contentY runs from -20 to 430.
    // When the contents fit, last equals first.
    Way(QQuickItem *page, bool isVertical) : m_page(page), m_isVertical(isVertical)
    {
        const auto value = [&](const char *vertical, const char *horizontal) {
            return page->property(isVertical ? vertical : horizontal).toReal();
        };
        const qreal before = value("topMargin", "leftMargin");
        length = isVertical ? page->height() : page->width();
        first = value("originY", "originX") - before;
        last = std::max(first, first + before + value("contentHeight", "contentWidth") +
                                   value("bottomMargin", "rightMargin") - length);
        now = value("contentY", "contentX");
    }
    qreal place(qreal wanted) const { return std::clamp(wanted, first, last); }
    void go(qreal wanted) const
    {
        const QLatin1StringView name(m_isVertical ? "contentY" : "contentX");
        // A motion still under way in this direction is found by its name and ended, even when the
        // page already stands right. Otherwise it would go on pulling at the property.
        delete m_page->findChild<QPropertyAnimation *>(name, Qt::FindDirectChildrenOnly);
        const qreal to = place(wanted);
        if (to == now)
            return;
        if (Motion::isLessWanted()) {
            m_page->setProperty(name.data(), to);
            return;
        }
        auto *motion = new QPropertyAnimation(m_page, name.data(), m_page);
        motion->setObjectName(name);
        motion->setDuration(180);
        motion->setEasingCurve(QEasingCurve::OutCubic);
        motion->setEndValue(to);
        motion->start(QAbstractAnimation::DeleteWhenStopped);
    }

    qreal now;
    qreal first;
    qreal last;
    qreal length;

private:
    QQuickItem *m_page;
    bool m_isVertical;
};

bool follows(const QQuickItem *item)
{
    return ItemKind::isFlickable(item) && KeyboardHints::of(item).followsKeyboard;
}

// The page that most can be seen of.
void findPage(QQuickItem *item, QQuickItem *&found, qreal &largest)
{
    if (!item->isVisible() || item->opacity() == 0)
        return;
    if (follows(item) && Way(item, true).last > Way(item, true).first + 1) {
        const QRectF seen = item->mapRectToScene(item->boundingRect()) & QRectF({}, item->window()->size());
        if (seen.width() * seen.height() > largest) {
            largest = seen.width() * seen.height();
            found = item;
        }
        // Pages inside this one are not considered.
        return;
    }
    for (QQuickItem *child : item->childItems()) {
        if (!ItemKind::popup(child))
            findPage(child, found, largest);
    }
}

QQuickItem *pageOf(QQuickItem *item)
{
    // The nearest page around the item wins. Only at a popup or the root does the search turn
    // downwards.
    for (; item; item = item->parentItem()) {
        QQuickItem *found = nullptr;
        qreal largest = 0;
        if (follows(item) && Way(item, true).last > Way(item, true).first + 1)
            return item;
        // A button beside the page scrolls it as well, but none behind its sheet.
        if (!item->parentItem() || ItemKind::popup(item)) {
            findPage(item, found, largest);
            return found;
        }
    }
    return nullptr;
}

// Where the page has to stand for the item, which is now seen at this place of it.
qreal whereSeen(const QQuickItem *item, QQuickItem *page, const Way &way, const QRectF &place)
{
    const qreal first = margin + KeyboardHints::of(page).coveredAbove;
    const qreal last = way.length - margin - KeyboardHints::of(page).coveredBelow;
    // In a view of 600 with nothing covered, 24 to 576 is free. An item at 590 to 640 scrolls the
    // page down by 64, one at 10 to 50 up by 14. One at 100 to 800 does not fit: it moves by 76
    // instead of 224, so that its top stays in view.
    const auto wanted = [&](qreal from, const QRectF &at) {
        const qreal above = at.top() - first;
        const qreal below = at.bottom() - last;
        return way.place(from + (above < 0 ? above : std::clamp(below, 0.0, std::max(0.0, above))));
    };
    qreal y = wanted(way.now, place);
    if (y == way.now || ItemKind::isList(page))
        return y;
    // Of two columns, one may stay in view while the page scrolls on for a while.
    qreal before = way.now;
    // The page is moved on trial and the item measured again until the target holds still, at most
    // 30 times. Afterwards contentY is put back, so that the motion starts from the old place.
    for (int i = 0; i < 30 && y != before; ++i) {
        page->setProperty("contentY", y);
        before = std::exchange(y, wanted(y, item->mapRectToItem(page, QRectF({}, item->size()))));
    }
    page->setProperty("contentY", way.now);
    return y;
}

} // namespace

void KeyboardScroll::reveal(const QQuickItem *item)
{
    QRectF place = item->mapRectToScene(QRectF({}, item->size()));
    for (QQuickItem *around = item->parentItem(); around; around = around->parentItem()) {
        if (!follows(around))
            continue;
        const QRectF seen = around->mapRectFromScene(place);
        const Way down(around, true);
        const qreal y = whereSeen(item, around, down, seen);
        down.go(y);
        // Pages further out have to reckon with where the item will be, as the motion has only
        // begun: from 100 to 164 it moves up by 64.
        place.translate(0, down.now - y);
        if (seen.left() >= 0 && seen.right() <= around->width())
            continue;
        // Sideways the page moves only for an item that sticks out, and the left edge goes first
        // when both do.
        const Way right(around, false);
        const qreal x = right.place(
            right.now + (seen.left() < 0 ? seen.left() - margin : seen.right() + margin - right.length));
        right.go(x);
        place.translate(right.now - x, 0);
    }
}

bool KeyboardScroll::scroll(const QQuickWindow *window, int key)
{
    QQuickItem *const page = window->activeFocusItem() ? pageOf(window->activeFocusItem()) : nullptr;
    if (!page)
        return false;
    const Way way(page, true);
    // A page less 40, so that some of the old view stays: 540 for a height of 600 and a top margin
    // of 20.
    const qreal length = way.length - page->property("topMargin").toReal() - line / 2;
    // These keys count as used even when the page already stands at its end.
    switch (key) {
    case Qt::Key_Up:
        way.go(way.now - line);
        return true;
    case Qt::Key_Down:
        way.go(way.now + line);
        return true;
    case Qt::Key_PageUp:
        way.go(way.now - length);
        return true;
    case Qt::Key_PageDown:
        way.go(way.now + length);
        return true;
    case Qt::Key_Home:
        way.go(way.first);
        return true;
    case Qt::Key_End:
        way.go(way.last);
        return true;
    default:
        return false;
    }
}
