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
    for (const QSGNode *node = item; node && node->type() != QSGNode::RootNodeType; node = node->parent()) {
        if (node->type() == QSGNode::TransformNodeType)
            matrix = static_cast<const QSGTransformNode *>(node)->matrix() * matrix;
    }
    return matrix;
}

} // namespace

PictureNode::PictureNode(QQuickWindow *window, bool isStretched) : m_window(window)
{
    setFlag(UsePreprocess);
    if (!isStretched) {
        m_whole = window->createImageNode();
        m_whole->setOwnsTexture(true);
        appendChildNode(m_whole);
        return;
    }
    m_stretched = window->createNinePatchNode();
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
    m_size = {};
    preprocess();
}

void PictureNode::preprocess()
{
    const qreal ratio = m_window->effectiveDevicePixelRatio();
    const QMatrix4x4 matrix = toWindow(parent());
    const QPointF at(double(matrix(0, 3)) * ratio, double(matrix(1, 3)) * ratio);
    const QPointF end = at + QPointF(m_item.width(), m_item.height()) * ratio;
    const auto whole = [](const QPointF &point) {
        // A hundredth of a pixel is none: halves come out of the sums a little larger or smaller.
        return QPointF(std::floor(point.x() + 0.49), std::floor(point.y() + 0.49));
    };
    QMatrix4x4 moved;
    moved.translate(matrix(0, 3), matrix(1, 3));
    if (qFuzzyCompare(matrix, moved))
        place(whole(at) - at, QSizeF((whole(end) - whole(at)).x(), (whole(end) - whole(at)).y()), true);
    else
        place({0, 0}, m_item * ratio, false);
}

void PictureNode::place(const QPointF &shift, const QSizeF &size, bool isSharp)
{
    if (shift == m_shift && size == m_size && isSharp == m_isSharp)
        return;
    m_shift = shift;
    m_size = size;
    m_isSharp = isSharp;
    QMatrix4x4 matrix;
    matrix.scale(float(1 / m_window->effectiveDevicePixelRatio()));
    matrix.translate(float(shift.x()), float(shift.y()));
    setMatrix(matrix);
    const QRectF rect(m_painted.topLeft(), QSizeF(m_painted.size()) + size - QSizeF(m_inner));
    if (m_whole) {
        m_whole->setRect(rect);
        m_whole->setFiltering(isSharp ? QSGTexture::Nearest : QSGTexture::Linear);
        return;
    }
    const int across = (m_painted.width() - 1) / 2;
    const int down = (m_painted.height() - 1) / 2;
    m_stretched->setBounds(rect);
    m_stretched->setPadding(across, down, across, down);
    m_stretched->update();
}
