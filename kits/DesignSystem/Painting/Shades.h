#pragma once

#include <QColor>
#include <QPolygonF>
#include <QVector>
#include <utility>

// The colours of what is painted by their heights, from the top down: they blend in between, and two at the
// same height meet sharply. A plain colour is the same everywhere.
class Shades
{
public:
    Shades() = default;
    Shades(const QColor &all) : m_stops{{0, all}} {}

    void append(qreal y, const QColor &color) { m_stops.append({y, color}); }

    QColor at(qreal y) const { return over(y, y).first; }
    // At both ends of a stretch that passes none of the heights.
    std::pair<QColor, QColor> over(qreal from, qreal to) const;
    // Those between two others, from the top down, each once.
    QVector<qreal> heights(qreal from, qreal to) const;
    // The line with a point wherever it passes one of the heights.
    QPolygonF cut(const QPolygonF &line) const;

private:
    QVector<std::pair<qreal, QColor>> m_stops;
};
