#pragma once

#include "Shades.h"

#include <QPolygonF>
#include <QSGGeometry>
#include <QVector>
#include <array>
#include <utility>

// Coloured triangles whose outer edges fade over one device pixel, so that they look smooth at any scale
// and the scene graph can draw many items at once.
class Mesh
{
public:
    enum class Ends { Round, Flat };

    // The size of a device pixel in the units of the points.
    explicit Mesh(qreal pixel) : m_pixel(pixel) {}
    Q_DISABLE_COPY_MOVE(Mesh)

    // A line through the points. Softness widens the fading edge, as a shadow needs it.
    void stroke(const QPolygonF &line, qreal width, const Shades &shades, Ends ends = Ends::Round,
                qreal softness = 0);
    // Radii in the order top left, top right, bottom right, bottom left.
    void roundedRect(const QRectF &rect, const std::array<qreal, 4> &radii, const QColor &fill,
                     qreal borderWidth = 0, const QColor &border = Qt::transparent);
    // A hollow one leaves out what lies under the opaque box that casts it.
    void shadow(const QRectF &rect, const std::array<qreal, 4> &radii, qreal blur, const QColor &color,
                bool hollow);
    // Lays a change from one colour to another, along this way, over all white that is there.
    void shade(const QLineF &way, const QColor &first, const QColor &second);
    // How far a shadow fades to both sides of its edge.
    static qreal shadowReach(qreal blur) { return 2.2 * blur; }
    // The inside of an outline that can be seen whole from its middle.
    void fill(const QPolygonF &outline, const QColor &color);
    // The stripe of a convex outline that lies between the ends of a line, whose colours it takes up.
    void fillAcross(const QPolygonF &outline, const QLineF &way, const QColor &first, const QColor &second);
    // What lies between a line and the height of its foot.
    void fillBelow(const QPolygonF &line, qreal foot, const Shades &shades);
    // A box on its foot, with round upper corners, lower ones if wanted, and edges that keep to whole pixels.
    void column(const QRectF &place, qreal radius, const Shades &shades, qreal footRadius = 0);

    // Between these heights all lines of pixels are alike, so whoever keeps pictures needs only one of them.
    void setMonotonous(qreal from, qreal to) { m_monotonous = {from, to}; }
    std::pair<qreal, qreal> monotonous() const { return m_monotonous; }
    // Nothing outside of this is ever seen.
    void setSeen(const QRectF &seen) { m_seen = seen; }
    const QRectF &seen() const { return m_seen; }
    qreal pixel() const { return m_pixel; }

    // The colour at a share of the way from one to another.
    static QColor between(const QColor &first, const QColor &second, qreal share);

    struct Triangles
    {
        QVector<QSGGeometry::ColoredPoint2D> vertices;
        QVector<quint32> indices;
    };
    const Triangles &smooth() const { return m_smooth; }
    // Large opaque areas, which are drawn much faster when nothing is blended.
    const Triangles &solid() const { return m_solid; }

private:
    quint32 next() const { return quint32(m_target->vertices.size()); }
    quint32 add(const QPointF &point, const QColor &color, qreal opacity = 1);
    void triangle(quint32 a, quint32 b, quint32 c);
    // Joins two rows of equally many vertices.
    void band(quint32 first, quint32 second, int count, bool closed);
    void cap(const QPointF &center, const QPointF &normal, qreal inner, qreal outer, const QColor &color,
             qreal opacity);
    quint32 contour(const QRectF &rect, const std::array<qreal, 4> &radii, int steps, qreal offset,
                    const QColor &color, qreal opacity = 1);
    void fan(const QPointF &center, const QColor &color, quint32 first, int count);

    qreal m_pixel;
    std::pair<qreal, qreal> m_monotonous{0, 0};
    QRectF m_seen;
    Triangles m_smooth;
    Triangles m_solid;
    Triangles *m_target = &m_smooth;
};
