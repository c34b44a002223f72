#include "CenteredFlow.h"

#include <algorithm>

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
        disconnect(data.item, nullptr, this, nullptr);
        polish();
    }
}

void CenteredFlow::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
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
        if (!row.isEmpty() && width() > 0 && rowWidth + added > width())
            finishRow();
        rowWidth += item->width() + (row.isEmpty() ? 0 : m_spacing);
        row.append(item);
    }
    if (!row.isEmpty())
        finishRow();
    setImplicitSize(widest, std::max(0.0, y - m_rowSpacing));
}
