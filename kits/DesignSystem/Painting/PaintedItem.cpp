#include "PaintedItem.h"

#include <QMetaMethod>
#include <QQuickWindow>
#include <QSGGeometryNode>
#include <QSGVertexColorMaterial>
#include <algorithm>

PaintedItem::PaintedItem(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemHasContents);
}

void PaintedItem::componentComplete()
{
    QQuickItem::componentComplete();
    static const QMetaMethod redraw = staticMetaObject.method(staticMetaObject.indexOfSlot("update()"));
    const QMetaObject *type = metaObject();
    // A type made in QML has properties of its own on top, which are not painted.
    while (QLatin1String(type->className()).contains(QLatin1String("_QML")))
        type = type->superClass();
    for (int i = staticMetaObject.propertyCount(); i < type->propertyCount(); ++i)
        connect(this, type->property(i).notifySignal(), this, redraw);
}

void PaintedItem::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        update();
}

void PaintedItem::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemDevicePixelRatioHasChanged)
        update();
}

QSGNode *PaintedItem::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    Mesh mesh(1 / window()->effectiveDevicePixelRatio());
    build(mesh);
    if (mesh.indices().isEmpty()) {
        delete old;
        return nullptr;
    }

    auto *node = static_cast<QSGGeometryNode *>(old);
    if (!node) {
        node = new QSGGeometryNode;
        auto *geometry = new QSGGeometry(QSGGeometry::defaultAttributes_ColoredPoint2D(), 0, 0,
                                         QSGGeometry::UnsignedIntType);
        geometry->setDrawingMode(QSGGeometry::DrawTriangles);
        node->setGeometry(geometry);
        node->setMaterial(new QSGVertexColorMaterial);
        node->setFlags(QSGNode::OwnsGeometry | QSGNode::OwnsMaterial);
    }
    QSGGeometry *geometry = node->geometry();
    geometry->allocate(int(mesh.vertices().size()), int(mesh.indices().size()));
    std::copy(mesh.vertices().begin(), mesh.vertices().end(), geometry->vertexDataAsColoredPoint2D());
    std::copy(mesh.indices().begin(), mesh.indices().end(), geometry->indexDataAsUInt());
    node->markDirty(QSGNode::DirtyGeometry);
    return node;
}
