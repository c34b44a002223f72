#pragma once

#include "Mesh.h"

#include <QImage>
#include <QRectF>

// Draws a mesh into a picture, pixel for pixel as a graphics card would. For machines that have none.
class Raster
{
public:
    explicit Raster(const Mesh &mesh);

    const QImage &picture() const { return m_picture; }
    // Where the picture lies, in the units of the mesh.
    QRectF place() const;
    // The line of the picture that stands for several alike ones, and how many there are.
    int repeatedLine() const { return m_repeated; }
    int repetitions() const { return m_left + 1; }

private:
    struct Point
    {
        double x;
        double y;
        std::array<float, 4> color; // blue, green, red, alpha
    };
    Point toPixels(const QSGGeometry::ColoredPoint2D &vertex) const;
    void draw(const Mesh::Triangles &triangles);
    void drawTriangle(const Point &a, const Point &b, const Point &c);

    const qreal m_pixel;
    QPoint m_origin; // of the picture, in pixels
    int m_repeated = -1;
    int m_left = 0; // lines that are left out after it
    QImage m_picture;
};
