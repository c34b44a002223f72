#include "PaintedItem.h"

#include "GraphicsCard.h"
#include "Raster.h"

#include <QMetaMethod>
#include <QQuickWindow>
#include <QSGGeometryNode>
#include <QSGImageNode>
#include <QSGVertexColorMaterial>
#include <algorithm>

namespace {

QSGGeometryNode *makeNode(bool blended)
{
    auto *geometry =
        new QSGGeometry(QSGGeometry::defaultAttributes_ColoredPoint2D(), 0, 0, QSGGeometry::UnsignedIntType);
    geometry->setDrawingMode(QSGGeometry::DrawTriangles);
    auto *material = new QSGVertexColorMaterial;
    material->setFlag(QSGMaterial::Blending, blended);
    auto *node = new QSGGeometryNode;
    node->setGeometry(geometry);
    node->setMaterial(material);
    node->setFlags(QSGNode::OwnsGeometry | QSGNode::OwnsMaterial);
    return node;
}

void fill(QSGGeometryNode *node, const Mesh::Triangles &triangles)
{
    QSGGeometry *geometry = node->geometry();
    geometry->allocate(int(triangles.vertices.size()), int(triangles.indices.size()));
    std::copy(triangles.vertices.begin(), triangles.vertices.end(), geometry->vertexDataAsColoredPoint2D());
    std::copy(triangles.indices.begin(), triangles.indices.end(), geometry->indexDataAsUInt());
    node->markDirty(QSGNode::DirtyGeometry);
}

QSGNode *drawTriangles(QSGNode *old, const Mesh &mesh)
{
    auto *smooth = old ? static_cast<QSGGeometryNode *>(old) : makeNode(true);
    fill(smooth, mesh.smooth());
    auto *solid = static_cast<QSGGeometryNode *>(smooth->firstChild());
    if (mesh.solid().indices.isEmpty()) {
        delete solid;
        return smooth;
    }
    if (!solid) {
        solid = makeNode(false);
        smooth->appendChildNode(solid);
    }
    fill(solid, mesh.solid());
    return smooth;
}

// Without a graphics card. The picture is whole, or in three pieces, of which the middle one is stretched.
QSGNode *drawPicture(QSGNode *old, const Mesh &mesh, QQuickWindow *window)
{
    delete old;
    const Raster raster(mesh);
    const QImage &picture = raster.picture();
    if (picture.isNull())
        return nullptr;
    auto *root = new QSGNode;
    const QRectF place = raster.place();
    const auto add = [&](const QImage &piece, qreal top, qreal bottom) {
        if (piece.isNull())
            return;
        QSGImageNode *node = window->createImageNode();
        node->setTexture(window->createTextureFromImage(piece));
        node->setOwnsTexture(true);
        node->setRect(place.x(), top, place.width(), bottom - top);
        node->setFiltering(piece.height() == 1 ? QSGTexture::Nearest : QSGTexture::Linear);
        root->appendChildNode(node);
    };
    if (raster.repetitions() == 1) {
        add(picture, place.top(), place.bottom());
        return root;
    }
    const auto lines = [&picture](int from, int to) {
        return to > from ? picture.copy(0, from, picture.width(), to - from) : QImage();
    };
    const int line = raster.repeatedLine();
    const qreal upper = place.top() + line * mesh.pixel();
    const qreal lower = upper + raster.repetitions() * mesh.pixel();
    add(lines(0, line), place.top(), upper);
    add(lines(line, line + 1), upper, lower);
    add(lines(line + 1, picture.height()), lower, place.bottom());
    return root;
}

} // namespace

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
    if (mesh.smooth().indices.isEmpty()) {
        delete old;
        return nullptr;
    }
    return GraphicsCard::draws() ? drawTriangles(old, mesh) : drawPicture(old, mesh, window());
}
