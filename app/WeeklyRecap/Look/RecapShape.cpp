/*
 * Draws one of three filled shapes, stretched to the size of the item. Each outline is built in a
 * fixed box of its own, and paint() scales the painter from that box to the item before filling,
 * so an outline and its box size have to change together.
 */
#include "RecapShape.h"

#include <QPainter>
#include <QPainterPath>

namespace {

// In a box of 48.162 × 27.797
QPainterPath crown()
{
    QPainterPath path({0.076, 5.859});
    path.lineTo(4.378, 25.441);
    path.cubicTo(4.68, 26.817, 5.899, 27.797, 7.308, 27.797);
    path.lineTo(40.854, 27.797);
    path.cubicTo(42.262, 27.797, 43.481, 26.817, 43.784, 25.441);
    path.lineTo(48.086, 5.859);
    path.cubicTo(48.706, 3.036, 45.369, 1.055, 43.188, 2.952);
    path.lineTo(35.501, 9.635);
    path.cubicTo(34.077, 10.873, 31.878, 10.505, 30.934, 8.871);
    path.lineTo(26.679, 1.5);
    // The control points lie above the box, but the curve only touches its edge: halfway, y is
    // (1.5 - 3 × 0.5 - 3 × 0.5 + 1.5) / 8, which comes to 0 when weighted as 0.375 - 0.375.
    path.cubicTo(25.524, -0.5, 22.637, -0.5, 21.483, 1.5);
    path.lineTo(17.227, 8.871);
    path.cubicTo(16.284, 10.505, 14.085, 10.873, 12.661, 9.635);
    path.lineTo(4.974, 2.952);
    path.cubicTo(2.793, 1.055, -0.545, 3.036, 0.076, 5.859);
    return path;
}

// In a box of 16.177 × 16.177
QPainterPath star()
{
    QPainterPath path({6.933, 1.204});
    path.cubicTo(7.233, 0, 8.944, 0, 9.244, 1.204);
    path.lineTo(10.213, 5.096);
    path.cubicTo(10.319, 5.524, 10.653, 5.857, 11.081, 5.964);
    path.lineTo(14.973, 6.933);
    path.cubicTo(16.177, 7.233, 16.177, 8.944, 14.973, 9.244);
    path.lineTo(11.081, 10.213);
    path.cubicTo(10.653, 10.32, 10.319, 10.653, 10.213, 11.081);
    path.lineTo(9.244, 14.973);
    path.cubicTo(8.944, 16.177, 7.233, 16.177, 6.933, 14.973);
    path.lineTo(5.964, 11.081);
    path.cubicTo(5.857, 10.653, 5.523, 10.32, 5.096, 10.213);
    path.lineTo(1.204, 9.244);
    path.cubicTo(0, 8.944, 0, 7.233, 1.204, 6.933);
    path.lineTo(5.096, 5.964);
    path.cubicTo(5.523, 5.857, 5.857, 5.524, 5.964, 5.096);
    path.lineTo(6.933, 1.204);
    return path;
}

// In a box of 1 × 1
QPainterPath sparkle()
{
    QPainterPath path({0.5, 0});
    // Each side bends towards the centre, its control point, which makes the four tips slender.
    // The first passes (0.625, 0.375) halfway.
    path.quadTo(0.5, 0.5, 1, 0.5);
    path.quadTo(0.5, 0.5, 0.5, 1);
    path.quadTo(0.5, 0.5, 0, 0.5);
    path.quadTo(0.5, 0.5, 0.5, 0);
    return path;
}

} // namespace

void RecapShape::paint(QPainter &painter) const
{
    // Whatever is neither Crown nor Star is a sparkle, here and in the choice of the box below;
    // both must agree.
    const QPainterPath path = m_shape == Crown ? crown() : m_shape == Star ? star() : sparkle();
    const QSizeF box = m_shape == Crown  ? QSizeF(48.162, 27.797)
                       : m_shape == Star ? QSizeF(16.177, 16.177)
                                         : QSizeF(1, 1);
    // Width and height scale separately, so the shape keeps its proportions only if the item has
    // those of the box. A crown 96.324 wide and 55.594 high is scaled by 2 both ways.
    painter.scale(width() / box.width(), height() / box.height());
    painter.fillPath(path, m_color);
}
