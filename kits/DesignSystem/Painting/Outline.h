#pragma once

#include <QPainterPath>
#include <QPolygonF>
#include <QVector>
#include <array>

// An outline as a fine line of points that can be cut by its length.
class Outline
{
public:
    Outline() = default;
    explicit Outline(const QPainterPath &path);
    explicit Outline(const QPolygonF &line);

    qreal length() const { return m_lengths.isEmpty() ? 0 : m_lengths.constLast(); }
    bool isEmpty() const { return length() <= 0; }
    const QPolygonF &points() const { return m_points; }
    // The part between two fractions of the length.
    QPolygonF part(qreal from, qreal to) const;
    // Pieces of a length with spaces behind them, between two fractions of the whole.
    QList<QPolygonF> dashes(qreal dash, qreal space, qreal from = 0, qreal to = 1) const;

    using Radii = std::array<qreal, 4>; // top left, top right, bottom right, bottom left
    // A box with round corners, or the outline around it or within it at that distance.
    static QPainterPath box(const QRectF &box, const Radii &radii, qreal distance = 0);
    // A soft square whose sides bulge a little; it begins in the middle of its upper side and runs clockwise.
    static QPainterPath softSquare(const QRectF &rect);
    // A line that enters and leaves each of its points level. A curvature of 0.5 gives the roundest.
    static QPainterPath smooth(const QPolygonF &points, qreal curvature = 0.5);
    // Angles in turns, from the top clockwise.
    static QPolygonF arc(const QPointF &center, qreal radius, qreal from, qreal to);

private:
    void measure();

    QPolygonF m_points;
    QVector<qreal> m_lengths; // from the start to each point
};
