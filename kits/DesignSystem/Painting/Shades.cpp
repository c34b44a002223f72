/*
 * Finds and blends colours between stops at given heights. Nothing sorts the stops, so append()
 * has to be called from the top down. heights() and cut() divide a shape at the stops, so that
 * over() can colour each stretch in between.
 */
#include "Shades.h"

#include "Mesh.h"

#include <algorithm>

std::pair<QColor, QColor> Shades::over(qreal from, qreal to) const
{
    if (m_stops.isEmpty())
        return {Qt::transparent, Qt::transparent};
    const qreal middle = (from + to) / 2;
    // The middle picks the pair of stops, so a stretch that ends at a sharp change keeps to its
    // own side: with two stops at 10, 5 to 10 ends in the first colour and 10 to 15 begins with
    // the second.
    const auto below = std::find_if(m_stops.begin(), m_stops.end(),
                                    [middle](const auto &stop) { return stop.first > middle; });
    if (below == m_stops.begin())
        return {below->second, below->second};
    const auto &[top, topColor] = *(below - 1);
    if (below == m_stops.end())
        return {topColor, topColor};
    const qreal length = below->first - top;
    return {Mesh::between(topColor, below->second, (from - top) / length),
            Mesh::between(topColor, below->second, (to - top) / length)};
}

QVector<qreal> Shades::heights(qreal from, qreal to) const
{
    QVector<qreal> heights;
    for (const auto &[y, color] : m_stops) {
        if (y > from && y < to && (heights.isEmpty() || heights.constLast() != y))
            heights.append(y);
    }
    return heights;
}

QPolygonF Shades::cut(const QPolygonF &line) const
{
    if (m_stops.size() < 2)
        return line;
    QPolygonF points;
    for (qsizetype i = 0; i < line.size(); ++i) {
        if (i > 0) {
            const QPointF &before = line.at(i - 1);
            const QPointF way = line.at(i) - before;
            QVector<qreal> passed =
                heights(std::min(before.y(), line.at(i).y()), std::max(before.y(), line.at(i).y()));
            // The heights come from the top down, but a line that rises meets them in reverse.
            if (way.y() < 0)
                std::reverse(passed.begin(), passed.end());
            // A level piece passes none, so way.y() isn't 0 here.
            for (const qreal y : std::as_const(passed))
                points.append(before + way * ((y - before.y()) / way.y()));
        }
        points.append(line.at(i));
    }
    return points;
}
