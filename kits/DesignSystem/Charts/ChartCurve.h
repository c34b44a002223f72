#pragma once

#include <QPolygonF>

// Lines through points that run from left to right, as so many points at equal distances.
namespace ChartCurve {

constexpr int samples = 96;

QPolygonF straight(const QPolygonF &points, int count = samples);
// Smooth, and never higher or lower than the points on both sides.
QPolygonF monotone(const QPolygonF &points, int count = samples);
// Rounder: it may swing out a little.
QPolygonF catmullRom(const QPolygonF &points, int countPerPiece = 16);

} // namespace ChartCurve
