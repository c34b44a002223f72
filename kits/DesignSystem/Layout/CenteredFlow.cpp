/*
 * Lays out visible children in centred rows and moves the keyboard focus among them. Changes of
 * children, sizes, spacing or width only ask for a polish, so several of them lead to one
 * updatePolish before the next frame. That places the children and sets the implicit size. Arrow
 * keys go by the resulting positions for up and down, and by child order for left and right.
 */
#include "CenteredFlow.h"

#include <QKeyEvent>
#include <algorithm>
#include <cmath>

CenteredFlow::CenteredFlow(QQuickItem *parent) : QQuickItem(parent)
{
    connect(this, &CenteredFlow::spacingChanged, this, &QQuickItem::polish);
}

void CenteredFlow::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemChildAddedChange) {
        for (const auto signal :
             {&QQuickItem::widthChanged, &QQuickItem::heightChanged, &QQuickItem::visibleChanged})
            connect(data.item, signal, this, &QQuickItem::polish);
        polish();
    } else if (change == ItemChildRemovedChange) {
        // A child that lives on under another parent would otherwise keep asking for layouts here.
        disconnect(data.item, nullptr, this, nullptr);
        polish();
    }
}

void CenteredFlow::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    // The height has no part in where rows break, and it may itself follow from the implicit
    // height set in updatePolish.
    if (now.width() != before.width())
        polish();
}

void CenteredFlow::updatePolish()
{
    QList<QQuickItem *> row;
    qreal rowWidth = 0;
    qreal widest = 0;
    qreal y = 0;
    const auto finishRow = [&] {
        qreal height = 0;
        for (const QQuickItem *item : std::as_const(row))
            height = std::max(height, item->height());
        // What is too wide reaches past both edges alike.
        qreal x = width() > 0 ? (width() - rowWidth) / 2 : 0;
        for (QQuickItem *item : std::as_const(row)) {
            item->setPosition({x, y + (height - item->height()) / 2});
            x += item->width() + m_spacing;
        }
        widest = std::max(widest, rowWidth);
        y += height + m_rowSpacing;
        row.clear();
        rowWidth = 0;
    };
    const QList<QQuickItem *> children = childItems();
    for (QQuickItem *item : children) {
        // A Repeater is a child too, but has no size.
        if (!item->isVisible() || item->width() <= 0 || item->height() <= 0)
            continue;
        const qreal added = item->width() + (row.isEmpty() ? 0 : m_spacing);
        // With a width of 200, a spacing of 8 and three items of 80, two take 168 and a third
        // would make 256. So the first two stand at 16 and 104, the third alone at 60.
        if (!row.isEmpty() && width() > 0 && rowWidth + added > width())
            finishRow();
        // Counted anew, because finishRow may have emptied the row and the first item has no gap
        // before it.
        rowWidth += item->width() + (row.isEmpty() ? 0 : m_spacing);
        row.append(item);
    }
    if (!row.isEmpty())
        finishRow();
    // Each row added a gap below itself, so the last one is taken off; without rows that would be
    // negative.
    setImplicitSize(widest, std::max(0.0, y - m_rowSpacing));
}

void CenteredFlow::keyPressEvent(QKeyEvent *event)
{
    const QList<QQuickItem *> children = childItems();
    const auto focused = std::find_if(children.begin(), children.end(),
                                      [](const QQuickItem *item) { return item->hasActiveFocus(); });
    QQuickItem *next = focused != children.end() ? beside(*focused, event->key()) : nullptr;
    // At an end the key stays unaccepted and goes on to the parent.
    event->setAccepted(next);
    if (next)
        next->forceActiveFocus(Qt::TabFocusReason);
}

// In reading order to the left and right; in the next row the one that stands nearest.
QQuickItem *CenteredFlow::beside(const QQuickItem *item, int key) const
{
    QList<QQuickItem *> stops = childItems();
    stops.removeIf([](const QQuickItem *child) {
        return !child->isVisible() || !child->isEnabled() || !child->activeFocusOnTab();
    });
    // Past either end value() gives null, so the focus doesn't wrap around.
    if (key == Qt::Key_Left || key == Qt::Key_Right)
        return stops.value(stops.indexOf(item) + (key == Qt::Key_Right ? 1 : -1));
    if (key != Qt::Key_Up && key != Qt::Key_Down)
        return nullptr;
    const auto middle = [](const QQuickItem *of) {
        return of->position() + QPointF(of->width(), of->height()) / 2;
    };
    // Distance in the key's direction comes first, distance sideways second: of (48, 40) and (48,
    // 20) the latter wins.
    const auto way = [&](const QQuickItem *other) {
        const QPointF by = middle(other) - middle(item);
        return std::pair(key == Qt::Key_Down ? by.y() : -by.y(), std::abs(by.x()));
    };
    // Items of one row share a middle line, so this drops them and the item itself, along with all
    // that lies the other way.
    stops.removeIf([&](const QQuickItem *other) { return way(other).first < 1; });
    const auto nearest = std::min_element(stops.begin(), stops.end(),
                                          [&](const auto *a, const auto *b) { return way(a) < way(b); });
    return nearest == stops.end() ? nullptr : *nearest;
}
