#pragma once

#include "Mesh.h"

#include <QQuickItem>

// Base of what is drawn from a mesh, which subclasses build. A change of any of their properties draws them
// again.
class PaintedItem : public QQuickItem
{
    Q_OBJECT
public:
    explicit PaintedItem(QQuickItem *parent = nullptr);

protected:
    virtual void build(Mesh &mesh) const = 0;

    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
};
