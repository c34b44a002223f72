/*
 * Turns a few points into many by walking along the pieces between neighbours. The straight and
 * the monotone line share one walk at equal steps across and differ in the height they give within
 * a piece; the Catmull-Rom line steps through each piece by itself and moves in both directions.
 * The first two need points in rising order of x.
 */
#include "ChartCurve.h"

#include <QVector>
#include <cmath>

namespace {

// `height` gives the curve's height in a piece of the line.
template<class Height>
QPolygonF resampled(const QPolygonF &points, int count, Height height)
{
    if (points.isEmpty() || count <= 1)
        return points;
    const double from = points.constFirst().x();
    const double to = points.constLast().x();
    QPolygonF line;
    line.reserve(count);
    qsizetype piece = 0;
    for (int i = 0; i < count - 1; ++i) {
        // With count 5 from 0 to 8 this gives 0, 2, 4 and 6; the last point follows after the
        // loop.
        const double x = from + (to - from) * i / (count - 1);
        // The piece only moves forward, as x rises. Stopping at size - 2 keeps piece + 1 a valid
        // index.
        while (piece < points.size() - 2 && x > points.at(piece + 1).x())
            ++piece;
        line.append({x, height(piece, x)});
    }
    // Taken as it is, so that rounding cannot move the end of the line.
    line.append(points.constLast());
    return line;
}

double width(const QPolygonF &points, qsizetype piece)
{
    return points.at(piece + 1).x() - points.at(piece).x();
}

double slope(const QPolygonF &points, qsizetype piece)
{
    const double across = width(points, piece);
    // Two points at the same x would divide by zero; they count as level.
    return across > 0 ? (points.at(piece + 1).y() - points.at(piece).y()) / across : 0;
}

// How steeply the curve passes each point, after Fritsch and Carlson.
QVector<double> tangents(const QPolygonF &points)
{
    const qsizetype last = points.size() - 1;
    QVector<double> tangents(points.size());
    tangents.first() = slope(points, 0);
    tangents.last() = slope(points, last - 1);
    for (qsizetype i = 1; i < last; ++i) {
        const double before = slope(points, i - 1);
        const double after = slope(points, i);
        // At a peak, a valley or beside a level piece the curve passes flat, else it would swing
        // beyond the point.
        tangents[i] = before * after <= 0 ? 0 : (before + after) / 2;
    }
    for (qsizetype i = 0; i < last; ++i) {
        const double straight = slope(points, i);
        if (straight == 0) {
            // Both ends of a level piece must be flat, or the curve would bulge between two equal
            // heights.
            tangents[i] = tangents[i + 1] = 0;
            continue;
        }
        // Slopes of 1 and 9 give 5 at the point between them. In the flatter piece hypot(1, 5) is
        // about 5.1, so its ends shrink to about 0.59 and 2.94. A tangent only ever gets smaller
        // here, so the next piece cannot undo it.
        const double size = std::hypot(tangents.at(i) / straight, tangents.at(i + 1) / straight);
        if (size > 3) {
            tangents[i] *= 3 / size;
            tangents[i + 1] *= 3 / size;
        }
    }
    return tangents;
}

} // namespace

QPolygonF ChartCurve::straight(const QPolygonF &points, int count)
{
    if (points.size() < 2)
        return points;
    return resampled(points, count, [&points](qsizetype piece, double x) {
        return points.at(piece).y() + (x - points.at(piece).x()) * slope(points, piece);
    });
}

QPolygonF ChartCurve::monotone(const QPolygonF &points, int count)
{
    if (points.size() < 3)
        return straight(points, count);
    return resampled(points, count, [&points, steepness = tangents(points)](qsizetype piece, double x) {
        const double across = width(points, piece);
        const double from = points.at(piece).y();
        if (across <= 0)
            return from;
        const double t = (x - points.at(piece).x()) / across;
        const double t2 = t * t;
        const double t3 = t2 * t;
        // A cubic Hermite piece: it meets both points with their tangents. These are slopes per
        // unit of x, hence the factor across.
        return (2 * t3 - 3 * t2 + 1) * from + across * (t3 - 2 * t2 + t) * steepness.at(piece) +
               (3 * t2 - 2 * t3) * points.at(piece + 1).y() + across * (t3 - t2) * steepness.at(piece + 1);
    });
}

QPolygonF ChartCurve::catmullRom(const QPolygonF &points, int countPerPiece)
{
    if (points.size() < 3)
        return points;
    // Points far apart pull less on their neighbours (alpha 0.5).
    const auto distance = [](const QPointF &one, const QPointF &other) {
        // The lower bound keeps points that coincide from dividing by zero below.
        return std::max(1e-9, std::sqrt(std::hypot(other.x() - one.x(), other.y() - one.y())));
    };
    QPolygonF line{points.constFirst()};
    for (qsizetype i = 0; i + 1 < points.size(); ++i) {
        const QPointF &b = points.at(i);
        const QPointF &c = points.at(i + 1);
        // The ends lack a neighbour, so the other one is mirrored: b at (0, 0) and c at (4, 2)
        // give a at (-4, -2).
        const QPointF a = i > 0 ? points.at(i - 1) : b + b - c;
        const QPointF d = i + 2 < points.size() ? points.at(i + 2) : c + c - b;
        const double ab = distance(a, b);
        const double bc = distance(b, c);
        const double cd = distance(c, d);
        // The tangent at b, scaled to a t that runs from 0 to 1 over this piece. With equal
        // distances it comes to (c - a) / 2.
        const QPointF leaving = ((b - a) / ab - (c - a) / (ab + bc) + (c - b) / bc) * bc;
        const QPointF arriving = ((c - b) / bc - (d - b) / (bc + cd) + (d - c) / cd) * bc;
        // Starts at 1, since b already ends the line so far. Three points with 16 steps each make
        // 33.
        for (int step = 1; step <= countPerPiece; ++step) {
            const double t = double(step) / countPerPiece;
            const double t2 = t * t;
            const double t3 = t2 * t;
            line.append(b * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + c * (3 * t2 - 2 * t3) +
                        arriving * (t3 - t2));
        }
    }
    return line;
}
