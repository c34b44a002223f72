#pragma once

#include <QColor>
#include <QImage>
#include <optional>

namespace Colors {

// At a point of the picture as it is shown, whatever its pixel ratio; none outside of it.
std::optional<QColor> pixelColor(const QImage &image, const QPointF &point);
std::optional<QColor> averageColor(const QImage &image);

// So many percent of the whole brightness are added or taken; the alpha stays.
QColor lighter(const QColor &color, double percent);
QColor darker(const QColor &color, double percent);

} // namespace Colors
