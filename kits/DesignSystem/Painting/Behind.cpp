/*
 * Cuts a shape out of what the software renderer paints, by copying pixels before and blending
 * them back after. updatePaintNode() puts the first item's measures into a BehindMemory that the
 * nodes of both items share. While a frame is painted, the first node stores the canvas along the
 * edges of the shape, and the second blends those pixels back where the shape leaves them out. The
 * first node must therefore be painted before the content and the second after it.
 */
#include "Behind.h"

#include "GraphicsCard.h"

#include <QImage>
#include <QPainter>
#include <QQuickWindow>
#include <QSGRenderNode>
#include <QSGRendererInterface>
#include <cmath>

// What both of them know: the shape, and the pixels around it.
class BehindMemory
{
public:
    QRectF place; // of the item
    QSizeF shape;
    qreal upperRadius = 0;
    qreal lowerRadius = 0;
    qreal fade = 0;

    // Works on the pixels themselves, since both are asked to paint more than what changes: where nothing was
    // painted between them, the pixel stays as it is.
    void remember(const QImage &canvas, const QTransform &transform)
    {
        m_pieces.clear();
        for (const QRect &edge : edges(canvas.rect(), transform))
            m_pieces.append({edge, canvas.copy(edge)});
    }

    // Needs the same transform as remember() had, since the outline is worked out anew while the
    // pieces stay where they were.
    void bringBack(QImage &canvas, const QTransform &transform)
    {
        const QRectF outline = outlineOn(transform);
        const qreal scale = transform.m11();
        for (const auto &[edge, pixels] : m_pieces) {
            for (int y = edge.top(); y <= edge.bottom(); ++y) {
                const auto *before = reinterpret_cast<const QRgb *>(pixels.constScanLine(y - edge.top()));
                // Not scanLine(), which would copy a canvas that is being painted on.
                auto *now =
                    reinterpret_cast<QRgb *>(const_cast<uchar *>(canvas.constScanLine(y))) + edge.left();
                for (int x = 0; x < edge.width(); ++x)
                    now[x] = mixed(now[x], before[x],
                                   covered(QPointF(edge.left() + x + 0.5, y + 0.5), outline, scale));
            }
        }
        m_pieces.clear();
    }

private:
    // Keeps to whole pixels, as what is painted does.
    QRectF outlineOn(const QTransform &transform) const
    {
        const QRectF exact = transform.mapRect(QRectF(place.topLeft(), shape));
        return QRectF(QPointF(exact.topLeft().toPoint()), QPointF(exact.bottomRight().toPoint()));
    }

    // The rectangles in which the shape leaves something out.
    QVector<QRect> edges(const QRect &canvas, const QTransform &transform) const
    {
        // Aligned outwards, so that pixels which the item touches in part are brought back too.
        const QRect all = transform.mapRect(place).toAlignedRect();
        const QRectF outline = outlineOn(transform);
        const qreal scale = transform.m11();
        const int side = int(std::ceil(fade * scale));
        // The extra pixel takes in the soft rim of the curve: a radius of 8 at a scale of 1.5
        // gives 13.
        const int upper = int(std::ceil(upperRadius * scale)) + 1;
        const int lower = int(std::ceil(lowerRadius * scale)) + 1;
        const int end = int(std::floor(outline.bottom()));
        QVector<QRect> edges;
        const auto add = [&](const QRect &edge) {
            if (const QRect seen = edge & canvas; !seen.isEmpty())
                edges.append(seen);
        };
        const auto addSides = [&](int top, int height, int width) {
            add({all.left(), top, width, height});
            add({all.right() + 1 - width, top, width, height});
        };
        // A fade takes strips over the full height and ends here, so with one the radii and the
        // space below the shape don't count.
        if (side > 0) {
            addSides(all.top(), all.height(), side);
            return edges;
        }
        if (upperRadius > 0)
            addSides(all.top(), upper, upper);
        if (lowerRadius > 0)
            addSides(end - lower, lower, lower);
        // What lies below the shape. Where the shape reaches the lower end of the item, this is
        // empty and add() drops it.
        add({all.left(), end, all.width(), all.bottom() + 1 - end});
        return edges;
    }

    // The share of a pixel that lies in the shape.
    double covered(const QPointF &pixel, const QRectF &outline, qreal scale) const
    {
        // Rises from 0 at either side to 1: with a fade of 10 at a scale of 2, a pixel 5 inside
        // gets 5 / 20 = 0.25.
        if (fade > 0)
            return std::clamp(
                std::min(pixel.x() - outline.left(), outline.right() - pixel.x()) / (fade * scale), 0.0, 1.0);
        // The distance to the rounded outline, below 0 inside. Measuring from the centre without
        // sign lets one corner stand for left and right, and the half that the pixel lies in picks
        // the radius. A pixel centred on a straight edge has a distance of 0 and so a share of
        // 0.5; half a pixel further in it is 1.
        const QPointF way = pixel - outline.center();
        const double radius = scale * (way.y() < 0 ? upperRadius : lowerRadius);
        const double across = std::abs(way.x()) - outline.width() / 2 + radius;
        const double down = std::abs(way.y()) - outline.height() / 2 + radius;
        const double outside = std::hypot(std::max(across, 0.0), std::max(down, 0.0)) +
                               std::min(std::max(across, down), 0.0) - radius;
        return std::clamp(0.5 - outside, 0.0, 1.0);
    }

    static QRgb mixed(QRgb inside, QRgb outside, double share)
    {
        if (inside == outside || share >= 1)
            return inside;
        // With a share of 0.25, 200 inside and 100 outside become 100 + 100 * 0.25 = 125.
        const auto mix = [share](int a, int b) { return int(std::lround(b + (a - b) * share)); };
        return qRgba(mix(qRed(inside), qRed(outside)), mix(qGreen(inside), qGreen(outside)),
                     mix(qBlue(inside), qBlue(outside)), mix(qAlpha(inside), qAlpha(outside)));
    }

    struct Piece
    {
        QRect edge;
        QImage pixels;
    };
    QVector<Piece> m_pieces;
};

namespace {

class BehindNode : public QSGRenderNode
{
public:
    BehindNode(QQuickWindow *window, bool isFirst) : m_window(window), m_isFirst(isFirst) {}

    RenderingFlags flags() const override { return BoundedRectRendering; }
    QRectF rect() const override { return memory ? memory->place : QRectF(); }

    void render(const RenderState *) override
    {
        const auto *painter = static_cast<QPainter *>(
            m_window->rendererInterface()->getResource(m_window, QSGRendererInterface::PainterResource));
        // The pixels are read as QRgb, so a device that isn't an image, or one without 32 bits a
        // pixel, is left as painted.
        auto *canvas = painter ? dynamic_cast<QImage *>(painter->device()) : nullptr;
        if (!canvas || !memory || canvas->depth() != 32)
            return;
        const qreal ratio = canvas->devicePixelRatio();
        const QTransform transform = matrix()->toTransform() * QTransform::fromScale(ratio, ratio);
        if (m_isFirst)
            memory->remember(*canvas, transform);
        else
            memory->bringBack(*canvas, transform);
    }

    // Shared, so that it outlives the item as long as a node still uses it.
    std::shared_ptr<BehindMemory> memory;

private:
    QQuickWindow *m_window;
    bool m_isFirst;
};

} // namespace

Behind::Behind(QQuickItem *parent) : QQuickItem(parent), m_memory(std::make_shared<BehindMemory>())
{
    setFlag(ItemHasContents);
    connect(this, &Behind::shapeChanged, this, &QQuickItem::update);
}

void Behind::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    update();
}

QSGNode *Behind::updatePaintNode(QSGNode *old, UpdatePaintNodeData *)
{
    if (GraphicsCard::draws())
        return nullptr;
    auto *node = old ? static_cast<BehindNode *>(old) : new BehindNode(window(), !m_first);
    node->memory = m_first ? m_first->m_memory : m_memory;
    // The shape and the place are read from the first item; the same properties on the second have
    // no effect.
    if (!m_first) {
        m_memory->place = boundingRect();
        m_memory->shape = m_shape;
        m_memory->upperRadius = m_upperRadius;
        m_memory->lowerRadius = m_lowerRadius;
        m_memory->fade = m_fade;
    }
    // The node itself stays the same, so the renderer has to be told to paint it again.
    node->markDirty(QSGNode::DirtyMaterial);
    return node;
}
