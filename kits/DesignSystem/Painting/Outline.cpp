/*
 * Turns paths and point lists into polylines with a running length beside each point, so that
 * pieces can be cut out by distance. The constructors end in measure(), whose lengths part()
 * searches; dashes() cuts its pieces through part(). The static functions keep no state and just
 * build shapes.
 */
#include "Outline.h"

#include <QLineF>
#include <QTransform>
#include <QtMath>
#include <algorithm>
#include <cmath>

Outline::Outline(const QPainterPath &path)
{
    // Qt flattens curves to half a unit; a larger drawing of them comes out finer.
    constexpr qreal fineness = 8;
    const QList<QPolygonF> lines = path.toSubpathPolygons(QTransform::fromScale(fineness, fineness));
    if (lines.isEmpty())
        return;
    // The first subpath is kept and others are dropped. Dividing by the same 8 restores the path's
    // own units.
    for (const QPointF &point : lines.constFirst())
        m_points.append(point / fineness);
    measure();
}

Outline::Outline(const QPolygonF &line) : m_points(line)
{
    measure();
}

void Outline::measure()
{
    // Points (0,0), (3,4) and (3,10) give the lengths 0, 5 and 11.
    qreal length = 0;
    for (qsizetype i = 0; i < m_points.size(); ++i) {
        if (i > 0)
            length += QLineF(m_points.at(i - 1), m_points.at(i)).length();
        m_lengths.append(length);
    }
}

QPolygonF Outline::part(qreal from, qreal to) const
{
    const qreal start = std::clamp(from, 0.0, 1.0) * length();
    const qreal end = std::clamp(to, 0.0, 1.0) * length();
    if (isEmpty() || end < start)
        return {};
    const auto at = [this](qreal distance) {
        // The first point at or beyond the distance: with lengths 0, 5, 11 and a distance of 8 it
        // is the last, and the share is 3 / 6. The lower limit of 1 leaves a point before it when
        // the distance is 0.
        const auto found = std::lower_bound(m_lengths.begin(), m_lengths.end(), distance);
        const qsizetype next = std::clamp<qsizetype>(found - m_lengths.begin(), 1, m_lengths.size() - 1);
        const qreal piece = m_lengths.at(next) - m_lengths.at(next - 1);
        const qreal share = piece > 0 ? (distance - m_lengths.at(next - 1)) / piece : 0;
        return m_points.at(next - 1) + (m_points.at(next) - m_points.at(next - 1)) * share;
    };
    QPolygonF result{at(start)};
    for (qsizetype i = 0; i < m_points.size(); ++i) {
        // Strictly between, as a point right at a cut is already added as an end.
        if (m_lengths.at(i) > start && m_lengths.at(i) < end)
            result.append(m_points.at(i));
    }
    result.append(at(end));
    return result;
}

QList<QPolygonF> Outline::dashes(qreal dash, qreal space, qreal from, qreal to) const
{
    QList<QPolygonF> pieces;
    const qreal end = to * length();
    // The sum of dash and space must be above 0, or the loop would not advance. A length of 100
    // with dashes of 10 and spaces of 5 gives starts at 0, 15 and so on up to 90. A dash of 0
    // yields the same point twice.
    for (qreal start = from * length(); !isEmpty() && start <= end; start += dash + space)
        pieces.append(part(start / length(), std::min(start + dash, end) / length()));
    return pieces;
}

QPainterPath Outline::softSquare(const QRectF &rect)
{
    const auto at = [&rect](qreal x, qreal y) {
        // Both axes are in hundredths of the width; the height is not read, so the rectangle
        // should be square.
        return rect.topLeft() + QPointF(x, y) * (rect.width() / 100);
    };
    QPainterPath path(at(50, 0));
    path.cubicTo(at(63.8, 0), at(77.6, 4.5), at(86.6, 13.6));
    path.cubicTo(at(104.6, 31.6), at(104.5, 68.7), at(86.5, 86.7));
    path.cubicTo(at(68.5, 104.7), at(31.4, 104.5), at(13.5, 86.5));
    path.cubicTo(at(-4.4, 68.5), at(-4.4, 31.5), at(13.5, 13.5));
    path.cubicTo(at(22.4, 4.5), at(36.2, 0), at(50, 0));
    return path;
}

QPainterPath Outline::smooth(const QPolygonF &points, qreal curvature)
{
    QPainterPath path;
    if (points.isEmpty())
        return path;
    path.moveTo(points.constFirst());
    const qreal bend = std::clamp(curvature, 0.0, 1.0);
    for (qsizetype i = 1; i < points.size(); ++i) {
        const QPointF &before = points.at(i - 1);
        const QPointF &here = points.at(i);
        const qreal left = std::min(before.x(), here.x());
        const qreal right = std::max(before.x(), here.x());
        // Each control point has the height of its own end, which makes the curve level there.
        path.cubicTo(left + bend * (right - left), before.y(), right - bend * (right - left), here.y(),
                     here.x(), here.y());
    }
    return path;
}

QPolygonF Outline::arc(const QPointF &center, qreal radius, qreal from, qreal to)
{
    if (radius <= 0 || to < from)
        return {};
    // The straight pieces stay within a tenth of a point of the arc.
    const int steps =
        std::max(1, int(std::ceil((to - from) * 2 * M_PI / std::sqrt(0.8 / std::max(radius, 0.5)))));
    QPolygonF line;
    // Both ends are included: a full turn with a radius of 80 takes 63 steps and gives 64 points.
    for (int i = 0; i <= steps; ++i) {
        // Angle 0 points to the right, so a quarter turn is taken off to begin at the top.
        const qreal angle = (from + (to - from) * i / steps - 0.25) * 2 * M_PI;
        line.append(center + QPointF(std::cos(angle), std::sin(angle)) * radius);
    }
    return line;
}

QPainterPath Outline::box(const QRectF &box, const Radii &radii, qreal distance)
{
    const QRectF rect = box.adjusted(-distance, -distance, distance, distance);
    QPainterPath path;
    for (size_t i = 0; i < radii.size(); ++i) {
        // The diameter of the corner. A radius of 6 at a distance of 2 becomes 8, so the size is
        // 16 and the arcs keep a common centre.
        const qreal size =
            2 * std::clamp(radii[i] + distance, 0.0, std::min(rect.width(), rect.height()) / 2);
        const QPointF corner(i == 0 || i == 3 ? rect.left() : rect.right() - size,
                             i < 2 ? rect.top() : rect.bottom() - size);
        // Qt counts angles counterclockwise, so the corners start at 180, 90, 0 and -90 and sweep
        // backwards to run clockwise.
        const qreal angle = 180 - 90 * qreal(i);
        if (i == 0)
            path.moveTo(rect.left(), rect.top() + size / 2);
        if (size > 0)
            path.arcTo(QRectF(corner, QSizeF(size, size)), angle, -90);
        else
            path.lineTo(corner);
    }
    path.closeSubpath();
    return path;
}
