/*
 * Shows a picture through an image node or, if stretched, a nine patch node, and fits it to the
 * pixels of the window. show() stores the picture and its sizes, and preprocess() works out from
 * the ancestors' matrices where the item lies. place() then sets this node's own matrix and the
 * child's rectangle, unless both are as before.
 */
#include "PictureNode.h"

#include "GraphicsCard.h"

#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGNinePatchNode>
#include <QSGTextureMaterial>
#include <cmath>

namespace {

// From an item to the window, or to the layer that it is in.
QMatrix4x4 toWindow(const QSGNode *item)
{
    QMatrix4x4 matrix;
    // Each ancestor is multiplied from the left, so it acts after what lies below it.
    for (const QSGNode *node = item; node && node->type() != QSGNode::RootNodeType; node = node->parent()) {
        if (node->type() == QSGNode::TransformNodeType)
            matrix = static_cast<const QSGTransformNode *>(node)->matrix() * matrix;
    }
    return matrix;
}

} // namespace

PictureNode::PictureNode(QQuickWindow *window, bool isStretched) : m_window(window)
{
    // The scene graph then calls preprocess() before it renders, so a moved ancestor is noticed
    // without another show().
    setFlag(UsePreprocess);
    if (!isStretched) {
        m_whole = window->createImageNode();
        m_whole->setOwnsTexture(true);
        appendChildNode(m_whole);
        return;
    }
    m_stretched = window->createNinePatchNode();
    // The bounds and padding are already in pixels; the matrix set in place() divides by the
    // ratio.
    m_stretched->setDevicePixelRatio(1);
    if (GraphicsCard::draws()) // else it has none
        static_cast<QSGOpaqueTextureMaterial *>(m_stretched->material())->setFiltering(QSGTexture::Linear);
    appendChildNode(m_stretched);
}

void PictureNode::show(const QImage &picture, const QPoint &corner, const QSize &inner, const QSizeF &item)
{
    QSGTexture *texture = m_window->createTextureFromImage(picture, QQuickWindow::TextureCanUseAtlas);
    if (m_whole)
        m_whole->setTexture(texture);
    else
        m_stretched->setTexture(texture);
    m_painted = QRect(corner - QPoint(1, 1), picture.size());
    m_inner = inner;
    m_item = item;
    // Makes place() see a difference, as its rectangle also depends on the picture, which is new.
    m_size = {};
    preprocess();
}

void PictureNode::preprocess()
{
    const qreal ratio = m_window->effectiveDevicePixelRatio();
    const QMatrix4x4 matrix = toWindow(parent());
    const QPointF at(double(matrix(0, 3)) * ratio, double(matrix(1, 3)) * ratio);
    const QPointF size = QPointF(m_item.width(), m_item.height()) * ratio;
    const QPointF end = at + size;
    const auto whole = [](const QPointF &point) {
        // A hundredth of a pixel is none: halves come out of the sums a little larger or smaller.
        return QPointF(std::floor(point.x() + 0.49), std::floor(point.y() + 0.49));
    };
    QMatrix4x4 moved;
    moved.translate(matrix(0, 3), matrix(1, 3));
    if (qFuzzyCompare(matrix, moved)) {
        // Edges are rounded, not the width: from 10.3 to 30.7 becomes 10 to 31, and a neighbour
        // that starts at 30.7 also goes to 31.
        place(whole(at) - at, whole(end) - whole(at), true);
        return;
    }
    const QPointF scale(double(matrix(0, 0)), double(matrix(1, 1)));
    QMatrix4x4 scaled = moved;
    scaled.scale(matrix(0, 0), matrix(1, 1));
    if (!m_stretched || GraphicsCard::draws() || !(scale.x() > 0 && scale.y() > 0) ||
        !qFuzzyCompare(matrix, scaled)) {
        place({0, 0}, size, false);
        return;
    }
    // Without a graphics card the parts of a stretched picture are painted one by one: where two meet within
    // a pixel, neither may fill it. So they meet between pixels.
    const auto onScreen = [&](const QPointF &point) {
        return at + QPointF(point.x() * scale.x(), point.y() * scale.y());
    };
    const auto inItem = [&](const QPointF &way) { return QPointF(way.x() / scale.x(), way.y() / scale.y()); };
    const QPointF first = m_painted.topLeft() + corner();
    // The part of the item that its fixed corners take up. A picture 22 wide of an item 20 wide
    // has corners of 10, of which one pixel each is margin, so the rest is 18. In an item 50 wide
    // the middle then runs from 9 to 41.
    const QPointF rest = QPointF(m_inner.width(), m_inner.height()) -
                         QPointF(m_painted.width(), m_painted.height()) + 2 * corner();
    const QPointF from = onScreen(first);
    const QPointF to = onScreen(first + size - rest);
    // The middle gets whole pixels on the screen, and its size goes back into the item's units
    // before the fixed rest is added.
    place(inItem(whole(from) - from), rest + inItem(whole(to) - whole(from)), false);
}

QPoint PictureNode::corner() const
{
    // Leaves one or two pixels in the middle to stretch: a width of 21 or 22 gives corners of 10.
    return {(m_painted.width() - 1) / 2, (m_painted.height() - 1) / 2};
}

void PictureNode::place(const QPointF &shift, const QPointF &size, bool isSharp)
{
    if (shift == m_shift && size == m_size && isSharp == m_isSharp)
        return;
    m_shift = shift;
    m_size = size;
    m_isSharp = isSharp;
    QMatrix4x4 matrix;
    // The shift is applied before the scale, so it counts in pixels.
    matrix.scale(float(1 / m_window->effectiveDevicePixelRatio()));
    matrix.translate(float(shift.x()), float(shift.y()));
    setMatrix(matrix);
    // What was painted beyond the item keeps its size; 22 pixels for an inner 20 become 52 for 50.
    const QRectF rect(m_painted.topLeft(), QSizeF(m_painted.size() - m_inner) + QSizeF(size.x(), size.y()));
    if (m_whole) {
        m_whole->setRect(rect);
        m_whole->setFiltering(isSharp ? QSGTexture::Nearest : QSGTexture::Linear);
        return;
    }
    m_stretched->setBounds(rect);
    m_stretched->setPadding(corner().x(), corner().y(), corner().x(), corner().y());
    m_stretched->update();
}
