#pragma once

#include "Mesh.h"

#include <QQuickItem>

// Base of what is drawn from a mesh, which subclasses build.
class PaintedItem : public QQuickItem
{
    Q_OBJECT
public:
    explicit PaintedItem(QQuickItem *parent = nullptr);

Q_SIGNALS:
    // Notifies of every property of a subclass, and has the item drawn again.
    void changed();

protected:
    virtual void build(Mesh &mesh) const = 0;

    void geometryChange(const QRectF &now, const QRectF &before) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
};
