/*
 * Fills the triangles of a mesh into an image on the processor. The constructor takes the bounds
 * of the vertices, cuts them to what is seen and may shorten a stretch of alike lines to one.
 * draw() then turns vertices into pixels with toPixels() and passes them on in threes to
 * drawTriangle(), which blends them line by line. Solid triangles come after the smooth ones and
 * so lie over them. If nothing has an extent, the picture stays null.
 */
#include "Raster.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int fewestLinesLeftOut = 16; // else one picture is drawn faster than three pieces of it

// Premultiplied colours, the one over the other.
QRgb over(QRgb above, QRgb below)
{
    const uint rest = 255 - qAlpha(above);
    // Two channels at a time; a value x / 255 is (x + x / 256 + 128) / 256.
    const auto share = [rest](uint pair) {
        // The mask leaves eight free bits above each channel, enough for a product of up to 255 *
        // 255.
        const uint product = (pair & 0xff00ff) * rest;
        return ((product + ((product >> 8) & 0xff00ff) + 0x800080) >> 8) & 0xff00ff;
    };
    // Alpha and green are moved down to use the same sum. No channel overflows as long as the
    // upper colour is premultiplied, its channels no larger than its alpha.
    return above + (share(below) | (share(below >> 8) << 8));
}

QRgb packed(const std::array<float, 4> &color)
{
    uint value = 0;
    // Begins with alpha, which ends up in the highest byte, and finishes with blue in the lowest.
    // The limits catch sums that stray a little out of range.
    for (int i = 3; i >= 0; --i)
        value = value << 8 | uint(std::clamp(color[size_t(i)] + 0.5F, 0.F, 255.F));
    return value;
}

} // namespace

Raster::Raster(const Mesh &mesh) : m_pixel(mesh.pixel())
{
    // With no vertices these stay reversed, and the check below ends the work.
    float left = INFINITY, top = INFINITY, right = -INFINITY, bottom = -INFINITY;
    for (const Mesh::Triangles *triangles : {&mesh.smooth(), &mesh.solid()}) {
        for (const auto &vertex : triangles->vertices) {
            left = std::min(left, vertex.x);
            right = std::max(right, vertex.x);
            top = std::min(top, vertex.y);
            bottom = std::max(bottom, vertex.y);
        }
    }
    // A rectangle that was not set is invalid and limits nothing.
    if (mesh.seen().isValid()) {
        left = std::max(left, float(mesh.seen().left()));
        right = std::min(right, float(mesh.seen().right()));
        top = std::max(top, float(mesh.seen().top()));
        bottom = std::min(bottom, float(mesh.seen().bottom()));
    }
    if (!(left < right && top < bottom))
        return;
    m_origin = QPoint(int(std::floor(left / m_pixel)), int(std::floor(top / m_pixel)));
    const QPoint end(int(std::ceil(right / m_pixel)), int(std::ceil(bottom / m_pixel)));

    const int first = std::max(m_origin.y(), int(std::ceil(mesh.monotonous().first / m_pixel)));
    const int last = std::min(end.y(), int(std::floor(mesh.monotonous().second / m_pixel))) - 1;
    if (last - first >= fewestLinesLeftOut) {
        m_repeated = first - m_origin.y();
        m_left = last - first;
    }
    m_picture =
        QImage(end.x() - m_origin.x(), end.y() - m_origin.y() - m_left, QImage::Format_ARGB32_Premultiplied);
    if (m_picture.isNull())
        return;
    m_picture.fill(Qt::transparent);
    draw(mesh.smooth());
    draw(mesh.solid());
}

QRectF Raster::place() const
{
    // The lines left out are added again, so this is the full height and not that of the picture.
    return {m_origin.x() * m_pixel, m_origin.y() * m_pixel, m_picture.width() * m_pixel,
            (m_picture.height() + m_left) * m_pixel};
}

Raster::Point Raster::toPixels(const QSGGeometry::ColoredPoint2D &vertex) const
{
    const double y = vertex.y / m_pixel - m_origin.y();
    const double into = std::clamp(y - m_repeated, 0.0, m_left + 1.0);
    return {vertex.x / m_pixel - m_origin.x(),
            m_left > 0 ? y - into + into / (m_left + 1) : y,
            {float(vertex.b), float(vertex.g), float(vertex.r), float(vertex.a)}};
}

void Raster::draw(const Mesh::Triangles &triangles)
{
    QVector<Point> points;
    points.reserve(triangles.vertices.size());
    for (const auto &vertex : triangles.vertices)
        points.append(toPixels(vertex));
    for (qsizetype i = 0; i + 2 < triangles.indices.size(); i += 3)
        drawTriangle(points.at(triangles.indices.at(i)), points.at(triangles.indices.at(i + 1)),
                     points.at(triangles.indices.at(i + 2)));
}

// A pixel belongs to the triangle in which its middle lies, and on a common edge to one of both, so that
// neighbours leave no crack and nothing is blended twice.
void Raster::drawTriangle(const Point &a, const Point &b, const Point &c)
{
    // Twice the area, with a sign that depends on the direction of the corners. The slopes below
    // divide by it, so either direction works but zero must be turned away.
    const double area = (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
    if (area == 0 || a.color[3] + b.color[3] + c.color[3] == 0)
        return;
    const bool isPlain = a.color == b.color && b.color == c.color;
    std::array<float, 4> perX{};
    std::array<float, 4> perY{};
    for (size_t i = 0; i < 4 && !isPlain; ++i) {
        const double toB = b.color[i] - a.color[i];
        const double toC = c.color[i] - a.color[i];
        perX[i] = float((toB * (c.y - a.y) - toC * (b.y - a.y)) / area);
        perY[i] = float((toC * (b.x - a.x) - toB * (c.x - a.x)) / area);
    }
    const QRgb plain = packed(a.color);

    // Upper end first, so that two triangles with a common edge calculate its crossings from the
    // same points in the same order and get exactly equal numbers.
    const std::array<std::pair<const Point *, const Point *>, 3> edges{
        a.y <= b.y ? std::pair(&a, &b) : std::pair(&b, &a),
        b.y <= c.y ? std::pair(&b, &c) : std::pair(&c, &b),
        c.y <= a.y ? std::pair(&c, &a) : std::pair(&a, &c)};
    const int top = std::max(0, int(std::ceil(std::min({a.y, b.y, c.y}) - 0.5)));
    const int bottom = std::min(m_picture.height(), int(std::ceil(std::max({a.y, b.y, c.y}) - 0.5)));
    for (int y = top; y < bottom; ++y) {
        const double middle = y + 0.5;
        double from = INFINITY;
        double to = -INFINITY;
        for (const auto &[upper, lower] : edges) {
            // The upper end counts and the lower does not, so a corner right on the middle is not
            // taken twice along a side. Level edges drop out too, which keeps the division below
            // from meeting zero.
            if (upper->y > middle || lower->y <= middle)
                continue;
            const double x = upper->x + (middle - upper->y) * (lower->x - upper->x) / (lower->y - upper->y);
            from = std::min(from, x);
            to = std::max(to, x);
        }
        if (!(from < to))
            continue;
        // From 2.5 to 5.5 this fills pixels 2, 3 and 4; a neighbour that begins at 5.5 goes on
        // with 5.
        const int start = std::max(0, int(std::ceil(from - 0.5)));
        const int end = std::min(m_picture.width(), int(std::ceil(to - 0.5)));
        if (start >= end)
            continue;
        auto *line = reinterpret_cast<QRgb *>(m_picture.scanLine(y));
        if (isPlain && qAlpha(plain) == 255) {
            std::fill(line + start, line + end, plain);
        } else if (isPlain) {
            for (int x = start; x < end; ++x)
                line[x] = over(plain, line[x]);
        } else {
            std::array<float, 4> color;
            // The colour at the middle of the first pixel; from there each step to the right adds
            // the slope.
            for (size_t i = 0; i < 4; ++i)
                color[i] = a.color[i] + float(start + 0.5 - a.x) * perX[i] + float(middle - a.y) * perY[i];
            for (int x = start; x < end; ++x) {
                line[x] = over(packed(color), line[x]);
                for (size_t i = 0; i < 4; ++i)
                    color[i] += perX[i];
            }
        }
    }
}
