/*
 * Reads colors from images and shifts red, green and blue by one common amount within their range.
 */
#include "Colors.h"

#include <algorithm>
#include <cmath>

namespace {

QColor adjusted(const QColor &color, double percent)
{
    // 20 percent adds 0.2: 0.5 becomes 0.7, while 0.9 stops at 1.0.
    const auto moved = [percent](double part) { return float(std::clamp(part + percent / 100, 0.0, 1.0)); };
    return QColor::fromRgbF(moved(color.redF()), moved(color.greenF()), moved(color.blueF()), color.alphaF());
}

} // namespace

std::optional<QColor> Colors::pixelColor(const QImage &image, const QPointF &point)
{
    const QPointF place = point * image.devicePixelRatio();
    // Rounding down keeps -0.5 outside the image as -1; a plain cast would make it pixel 0.
    const QPoint pixel(int(std::floor(place.x())), int(std::floor(place.y())));
    return image.valid(pixel) ? std::optional(image.pixelColor(pixel)) : std::nullopt;
}

std::optional<QColor> Colors::averageColor(const QImage &image)
{
    if (image.isNull())
        return {};
    return image.scaled(1, 1, Qt::IgnoreAspectRatio, Qt::SmoothTransformation).pixelColor(0, 0);
}

QColor Colors::lighter(const QColor &color, double percent)
{
    // The sign of percent does not count, so this never darkens.
    return adjusted(color, std::abs(percent));
}

QColor Colors::darker(const QColor &color, double percent)
{
    return adjusted(color, -std::abs(percent));
}
