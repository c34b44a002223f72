/*
 * Turns shapes into coloured triangles. Where an edge is softened, it is drawn as two rows of
 * vertices about a pixel apart, one clear and one filled, with band() between them. Vertices go to
 * m_target through add(), which returns the index that triangle(), band() and fan() build on.
 * roundedRect() switches the target to m_solid for a large opaque middle and then to m_smooth; an
 * index holds within its own target. shade() recolours what has been gathered so far, and so comes
 * after the shapes.
 */
#include "Mesh.h"

#include <QLineF>
#include <QtMath>
#include <algorithm>
#include <cmath>

namespace {

// Small triangles are what costs time, so a corner gets as few as its radius allows.
int cornerSteps(const std::array<qreal, 4> &radii, qreal pixel)
{
    // A radius of 16 pixels gives 1.5 * 4 = 6 steps; a square corner still gets 2.
    const qreal largest = *std::max_element(radii.begin(), radii.end());
    return std::clamp(int(std::ceil(1.5 * std::sqrt(largest / pixel))), 2, 24);
}

constexpr int shadowSteps = 4;

// The direction turned by a quarter: a way to the right gives (0, 1). Two equal points have no
// direction and get the same.
QPointF normalOf(const QPointF &from, const QPointF &to)
{
    const QPointF way = to - from;
    const qreal length = std::hypot(way.x(), way.y());
    return length > 0 ? QPointF(-way.y() / length, way.x() / length) : QPointF(0, 1);
}

QColor over(const QColor &above, const QColor &below)
{
    // The channels are weighted by opacity and divided by the total again, as QColor holds them
    // unmultiplied.
    const float alpha = above.alphaF() + below.alphaF() * (1 - above.alphaF());
    if (alpha <= 0)
        return Qt::transparent;
    const auto mix = [&](float a, float b) {
        return std::min(1.0f, (a * above.alphaF() + b * below.alphaF() * (1 - above.alphaF())) / alpha);
    };
    return QColor::fromRgbF(mix(above.redF(), below.redF()), mix(above.greenF(), below.greenF()),
                            mix(above.blueF(), below.blueF()), alpha);
}

} // namespace

QColor Mesh::between(const QColor &first, const QColor &second, qreal share)
{
    const float part = float(std::clamp(share, 0.0, 1.0));
    const auto mix = [part](float a, float b) { return a + (b - a) * part; };
    return QColor::fromRgbF(mix(first.redF(), second.redF()), mix(first.greenF(), second.greenF()),
                            mix(first.blueF(), second.blueF()), mix(first.alphaF(), second.alphaF()));
}

quint32 Mesh::add(const QPointF &point, const QColor &color, qreal opacity)
{
    // The scene graph wants the colours multiplied by their opacity.
    const qreal alpha = color.alphaF() * opacity;
    const auto channel = [alpha](float value) { return uchar(qRound(qreal(value) * alpha * 255)); };
    QSGGeometry::ColoredPoint2D vertex;
    vertex.set(float(point.x()), float(point.y()), channel(color.redF()), channel(color.greenF()),
               channel(color.blueF()), uchar(qRound(alpha * 255)));
    m_target->vertices.append(vertex);
    return next() - 1;
}

void Mesh::triangle(quint32 a, quint32 b, quint32 c)
{
    m_target->indices << a << b << c;
}

// Both rows have to hold count vertices, added one after the other. Four vertices give three
// pieces when open, and a fourth from the last back to the first when closed.
void Mesh::band(quint32 first, quint32 second, int count, bool closed)
{
    const int pieces = closed ? count : count - 1;
    for (int i = 0; i < pieces; ++i) {
        const auto here = quint32(i);
        const auto next = quint32((i + 1) % count);
        triangle(first + here, second + here, first + next);
        triangle(first + next, second + here, second + next);
    }
}

void Mesh::fan(const QPointF &center, const QColor &color, quint32 first, int count)
{
    const quint32 middle = add(center, color);
    for (int i = 0; i < count; ++i)
        triangle(middle, first + quint32(i), first + quint32((i + 1) % count));
}

void Mesh::stroke(const QPolygonF &line, qreal width, const Shades &shades, Ends ends, qreal softness)
{
    QPolygonF points;
    // Points within a tenth of a pixel of the one before are dropped, since the normals hang on
    // the direction between neighbours.
    for (const QPointF &point : shades.cut(line)) {
        if (points.isEmpty() || QLineF(points.constLast(), point).length() > m_pixel * 0.1)
            points.append(point);
    }
    // A triangle comes with four points, the last on the first. The repeat goes, as band() closes
    // the ring itself.
    const bool closed =
        points.size() > 3 && QLineF(points.constFirst(), points.constLast()).length() < m_pixel * 0.05;
    if (closed)
        points.removeLast();
    if (points.isEmpty() || width <= 0 || (points.size() == 1 && ends == Ends::Flat))
        return;

    // A line thinner than a pixel is as wide as one, but fainter.
    const qreal edge = (m_pixel + softness) / 2;
    // With a pixel of 1 and no softness, a width of 4 is solid to 1.5 from the middle and gone at
    // 2.5. A width of 0.5 has no solid part, reaches to 1 and gets an opacity of 0.5.
    const qreal inner = std::max(0.0, width / 2 - edge);
    const qreal outer = std::max(width / 2, m_pixel / 2) + edge;
    const qreal opacity = std::min(1.0, width / (m_pixel + softness));

    const int count = int(points.size());
    // A lone point has no direction; two opposite half discs make it a round dot.
    if (count == 1) {
        const QColor color = shades.at(points.constFirst().y());
        cap(points.constFirst(), {0, 1}, inner, outer, color, opacity);
        cap(points.constFirst(), {0, -1}, inner, outer, color, opacity);
        return;
    }

    QVector<QPointF> normals(count);
    for (int i = 0; i < count; ++i) {
        const bool first = i == 0 && !closed;
        const bool last = i == count - 1 && !closed;
        const QPointF &here = points.at(i);
        const QPointF before = first ? QPointF() : normalOf(points.at((i + count - 1) % count), here);
        const QPointF after = last ? QPointF() : normalOf(here, points.at((i + 1) % count));
        const QPointF sum = first ? after : last ? before : (before + after) / 2;
        // Corners reach out, but not without limit.
        const qreal square = QPointF::dotProduct(sum, sum);
        // The mean of two unit normals gets shorter the sharper the turn, and dividing by its
        // squared length makes up for that, so the sides stay parallel to the line. At a right
        // angle (0.5, 0.5) becomes (1, 1). Past a length of about 3.2 the normal of the next piece
        // is taken instead.
        normals[i] = square > 0.1 ? sum / square : after;
    }

    std::array<quint32, 4> rails;
    const std::array<qreal, 4> offsets{outer, inner, -inner, -outer};
    // From side to side: clear, solid, solid, clear. A rail takes its colour at the height of the
    // middle line, so a cross-section has one colour.
    for (size_t rail = 0; rail < rails.size(); ++rail) {
        const qreal faded = rail == 0 || rail == 3 ? 0 : opacity;
        rails[rail] = next();
        for (int i = 0; i < count; ++i)
            add(points.at(i) + normals.at(i) * offsets[rail], shades.at(points.at(i).y()), faded);
    }
    for (size_t rail = 0; rail + 1 < rails.size(); ++rail)
        band(rails[rail], rails[rail + 1], count, closed);

    if (closed || ends == Ends::Flat)
        return;
    // A cap bulges towards its normal turned by a quarter. At the start that points away from the
    // line; at the end the normal has to be reversed for it.
    cap(points.constFirst(), normals.constFirst(), inner, outer, shades.at(points.constFirst().y()), opacity);
    cap(points.constLast(), -normals.constLast(), inner, outer, shades.at(points.constLast().y()), opacity);
}

void Mesh::cap(const QPointF &center, const QPointF &normal, qreal inner, qreal outer, const QColor &color,
               qreal opacity)
{
    const int steps = std::clamp(int(std::ceil(M_PI / 2 * std::sqrt(outer / m_pixel))), 4, 24);
    const auto solid = next();
    const QPointF forward(-normal.y(), normal.x());
    for (const auto &[radius, faded] : {std::pair(inner, opacity), std::pair(outer, 0.0)}) {
        for (int i = 0; i <= steps; ++i) {
            // The first and the last lie exactly where the line ends, or a crack would show.
            const qreal angle = M_PI * i / steps;
            const QPointF way = i == 0       ? normal
                                : i == steps ? -normal
                                             : normal * std::cos(angle) + forward * std::sin(angle);
            add(center + way * radius, color, faded);
        }
    }
    band(solid, solid + quint32(steps) + 1, steps + 1, false);
    // The half disc within the inner arc, fanned out from the first vertex of that arc.
    for (int i = 1; i < steps; ++i)
        triangle(solid, solid + quint32(i), solid + quint32(i) + 1);
}

// Adds 4 * (steps + 1) vertices, clockwise from the left end of the upper left corner, and returns
// the first index. The number doesn't hang on offset or radii, so band() can join two contours
// with the same steps. A positive offset lies outside the rectangle, a negative one inside.
quint32 Mesh::contour(const QRectF &rect, const std::array<qreal, 4> &radii, int steps, qreal offset,
                      const QColor &color, qreal opacity)
{
    const QRectF grown = rect.adjusted(-offset, -offset, offset, offset);
    const std::array<QPointF, 4> corners{grown.topLeft(), grown.topRight(), grown.bottomRight(),
                                         grown.bottomLeft()};
    const std::array<QPointF, 4> inward{QPointF(1, 1), QPointF(-1, 1), QPointF(-1, -1), QPointF(1, -1)};
    const auto first = next();
    for (size_t corner = 0; corner < corners.size(); ++corner) {
        // The radius grows and shrinks with the offset, which keeps the contours parallel. At 0
        // the vertices of a corner fall together but are still added.
        const qreal radius =
            std::clamp(radii[corner] + offset, 0.0, std::min(grown.width(), grown.height()) / 2);
        const QPointF center = corners[corner] + inward[corner] * radius;
        for (int step = 0; step <= steps; ++step) {
            // As y grows downwards, the first corner turns from left to up.
            const qreal angle = M_PI + M_PI / 2 * (qreal(corner) + qreal(step) / steps);
            add(center + QPointF(std::cos(angle), std::sin(angle)) * radius, color, opacity);
        }
    }
    return first;
}

void Mesh::roundedRect(const QRectF &rect, const std::array<qreal, 4> &radii, const QColor &fill,
                       qreal borderWidth, const QColor &border)
{
    if (rect.isEmpty())
        return;
    // A rectangle narrower than a pixel gets a narrower rim, so that the inner contour doesn't
    // turn inside out.
    const qreal edge = std::min(m_pixel, std::min(rect.width(), rect.height())) / 2;
    const bool framed = borderWidth > 0 && border.alpha() > 0;
    const int steps = cornerSteps(radii, m_pixel);
    const int size = 4 * (steps + 1);
    const QColor rim = framed ? over(border, fill) : fill;
    const quint32 outside = contour(rect, radii, steps, edge, rim, 0);
    quint32 inside = contour(rect, radii, steps, -edge, rim);
    qreal insideOffset = -edge;
    band(outside, inside, size, true);
    if (framed) {
        // With a pixel of 1, a border of 3 is full from -0.5 to -2.5 and blends into the fill
        // until -3.5. For a border thinner than a pixel, the minimum keeps its end from lying
        // outside its start.
        const quint32 borderEnd = contour(rect, radii, steps, std::min(-edge, edge - borderWidth), rim);
        insideOffset = -edge - borderWidth;
        const quint32 fillStart = contour(rect, radii, steps, insideOffset, fill);
        band(inside, borderEnd, size, true);
        band(borderEnd, fillStart, size, true);
        inside = fillStart;
    }
    constexpr qreal large = 2500;
    const bool opaque = fill.alpha() == 255 && rect.width() * rect.height() > large;
    if (opaque) {
        m_target = &m_solid;
        // The contour is added again, as its first vertices are in the other target.
        inside = contour(rect, radii, steps, insideOffset, fill);
    }
    fan(rect.center(), fill, inside, size);
    m_target = &m_smooth;
}

// Gives the gathered vertices the colours of the gradient and keeps just the opacity of their own,
// so soft edges stay soft. The way needs a length, as it is divided by.
void Mesh::shade(const QLineF &way, const QColor &first, const QColor &second)
{
    if (first.alpha() < 255 || second.alpha() < 255) { // nothing is solid any more
        // The indices of the solid ones move up by the number of smooth vertices: after 100 of
        // those, 3 becomes 103.
        const quint32 before = next();
        m_smooth.vertices += m_solid.vertices;
        for (const quint32 index : std::as_const(m_solid.indices))
            m_smooth.indices.append(before + index);
        m_solid = {};
    }
    const QPointF along = (way.p2() - way.p1()) / (way.length() * way.length());
    for (Triangles *triangles : {&m_smooth, &m_solid}) {
        for (auto &vertex : triangles->vertices) {
            const double share = QPointF::dotProduct(QPointF(vertex.x, vertex.y) - way.p1(), along);
            const double part = std::clamp(share, 0.0, 1.0);
            // Both multiplied by their opacity, so that the way to nothing isn't dark.
            const auto mix = [&](float from, float to) {
                const double color =
                    double(from * first.alphaF()) * (1 - part) + double(to * second.alphaF()) * part;
                return uchar(std::lround(color * vertex.a));
            };
            // The arguments are worked out before set() writes, so each channel still sees the old
            // opacity. mix(1, 1) yields the new one: halfway from opaque to clear, 255 becomes
            // 128.
            vertex.set(vertex.x, vertex.y, mix(first.redF(), second.redF()),
                       mix(first.greenF(), second.greenF()), mix(first.blueF(), second.blueF()), mix(1, 1));
        }
    }
}

void Mesh::shadow(const QRectF &rect, const std::array<qreal, 4> &radii, qreal blur, const QColor &color,
                  bool hollow)
{
    if (rect.isEmpty() || blur <= 0 || color.alpha() == 0)
        return;
    // The profile of a blurred edge, in steps that a straight blend between them can't be told from.
    constexpr std::array<qreal, 7> steps{2.2, 1.3, 0.6, 0, -0.6, -1.3, -2.2};
    constexpr int size = 4 * (shadowSteps + 1);
    // The innermost contour lies 2.2 times the reach inside and mustn't pass the middle: for 100
    // by 44 and a blur of 20, 22 / 2.2 limits the reach to 10.
    const qreal reach = std::min(blur, std::min(rect.width(), rect.height()) / 2 / steps.front());
    quint32 previous = 0;
    for (size_t i = 0; i < steps.size(); ++i) {
        const bool last = i == 0 || i + 1 == steps.size();
        // The share of a bell curve beyond this step, so 0.5 on the edge itself. The ends are set
        // to 0 and 1, or the cut-off tail would show as a rim.
        const qreal opacity = last ? (i == 0 ? 0 : 1) : std::erfc(steps[i] / M_SQRT2) / 2;
        const quint32 here = contour(rect, radii, shadowSteps, steps[i] * reach, color, opacity);
        if (i > 0)
            band(previous, here, size, true);
        previous = here;
        // What is left out lies well inside the box, also when that stands a little higher.
        if (hollow && steps[i] < -0.5)
            return;
    }
    // A hollow shadow has returned after the contour at -0.6 and gets no middle.
    fan(rect.center(), color, previous, size);
}

void Mesh::fill(const QPolygonF &outline, const QColor &color)
{
    QPolygonF points = outline;
    if (points.isClosed())
        points.removeLast();
    const int count = int(points.size());
    if (count < 3)
        return;
    // The shifts below and fan() start from this point, so there has to be a straight way from it
    // to each point of the outline.
    const QPointF middle = points.boundingRect().center();
    std::array<quint32, 2> rows;
    for (size_t row = 0; row < rows.size(); ++row) {
        rows[row] = next();
        for (const QPointF &point : points) {
            const QPointF way = point - middle;
            const qreal distance = std::max(m_pixel, std::hypot(way.x(), way.y()));
            const qreal shift = row == 0 ? m_pixel / 2 : -m_pixel / 2;
            // With a pixel of 1, a point 10 away moves to 10.5 for the clear row and to 9.5 for
            // the full one. Counting at least a pixel as distance avoids a division by 0.
            add(middle + way * (1 + shift / distance), color, row == 0 ? 0 : 1);
        }
    }
    band(rows[0], rows[1], count, true);
    fan(middle, color, rows[1], count);
}

// Draws just the stripe of the outline between the two ends of the way, without soft edges. The
// triangles fan out from its first point, so the outline has to be convex.
void Mesh::fillAcross(const QPolygonF &outline, const QLineF &way, const QColor &first, const QColor &second)
{
    const QPointF along = (way.p2() - way.p1()) / (way.length() * way.length());
    const auto share = [&](const QPointF &point) { return QPointF::dotProduct(point - way.p1(), along); };
    // What is left of the outline on one side of a limit.
    const auto cut = [&](const QPolygonF &points, qreal limit, qreal side) {
        QPolygonF left;
        for (int i = 0; i < points.size(); ++i) {
            const QPointF &here = points.at(i);
            const QPointF &next = points.at((i + 1) % points.size());
            // What is at or above 0 is kept. Where the sign changes, the crossing is added: from 2
            // to -1 it lies two thirds of the way on.
            const qreal before = (share(here) - limit) * side;
            const qreal after = (share(next) - limit) * side;
            if (before >= 0)
                left.append(here);
            if ((before < 0) != (after < 0))
                left.append(here + (next - here) * (before / (before - after)));
        }
        return left;
    };
    const QPolygonF stripe = cut(cut(outline, 0, 1), 1, -1);
    const auto start = next();
    for (const QPointF &point : stripe)
        add(point, between(first, second, share(point)));
    for (int i = 2; i < stripe.size(); ++i)
        triangle(start, start + quint32(i) - 1, start + quint32(i));
}

void Mesh::fillBelow(const QPolygonF &line, qreal foot, const Shades &shades)
{
    if (line.size() < 2)
        return;
    const QPolygonF points = shades.cut(line);
    qreal top = points.boundingRect().top();
    QVector<qreal> ends = shades.heights(top, foot);
    ends.append(foot);
    // Works in layers from the top down to the foot. A point below a layer is clamped to its end,
    // which leaves no height there. In a layer from 10 to 20, a point at 15 starts with the middle
    // blend.
    for (const qreal end : std::as_const(ends)) {
        const auto [topColor, endColor] = shades.over(top, end);
        const auto upper = next();
        for (const QPointF &point : points) {
            // std::clamp needs its limits in order, also where the foot lies above the top of the
            // line.
            const qreal y = std::clamp(point.y(), top, std::max(top, end));
            add({point.x(), y}, between(topColor, endColor, end > top ? (y - top) / (end - top) : 1));
        }
        const auto lower = next();
        for (const QPointF &point : points)
            add({point.x(), end}, endColor);
        band(upper, lower, int(points.size()), false);
        top = end;
    }
}

void Mesh::column(const QRectF &place, qreal radius, const Shades &shades, qreal footRadius)
{
    const auto whole = [this](qreal length) { return std::round(length / m_pixel) * m_pixel; };
    const QRectF rect(QPointF(whole(place.left()), whole(place.top())),
                      QPointF(whole(place.right()), whole(place.bottom())));
    if (rect.isEmpty())
        return;
    const qreal edge = m_pixel / 2;
    // Two rounded ends share the height; a square foot leaves all of it to the top.
    const qreal highest = footRadius > 0 ? rect.height() / 2 : rect.height();
    const qreal round = std::min({radius, rect.width() / 2, highest});
    const qreal foot = std::min({footRadius, rect.width() / 2, highest});

    // Heights with how far and where to the right side fades there.
    struct Row
    {
        qreal y;
        qreal inset;
        QPointF out;
    };
    QVector<Row> rows;
    const auto addCurved = [&](qreal angle) { // 0 is up, a quarter turn to the side
        rows.append({rect.top() + round * (1 - std::cos(angle)), round * (1 - std::sin(angle)),
                     QPointF(std::sin(angle), -std::cos(angle)) * edge});
    };
    const auto addCurvedFoot = [&](qreal angle) { // 0 is down
        rows.append({rect.bottom() - foot * (1 - std::cos(angle)), foot * (1 - std::sin(angle)),
                     QPointF(std::sin(angle), std::cos(angle)) * edge});
    };
    const int steps = round > 0 ? cornerSteps({round, 0, 0, 0}, m_pixel) : 0;
    for (int step = 0; steps > 0 && step <= steps; ++step)
        addCurved(M_PI / 2 * step / steps);
    if (steps == 0)
        rows.append({rect.top(), 0, QPointF(edge, -edge)});
    for (const qreal y : shades.heights(rect.top(), rect.bottom())) {
        // The height decides the angle on the curve: with a radius of 10, at 5 below the top the
        // rest is 5, acos(0.5) is 60 degrees and the inset 1.34.
        const qreal rest = round - (y - rect.top());
        const qreal footRest = foot - (rect.bottom() - y);
        if (rest > 0)
            addCurved(std::acos(rest / round));
        else if (footRest > 0)
            addCurvedFoot(std::acos(footRest / foot));
        else
            rows.append({y, 0, QPointF(edge, 0)});
    }
    const int footSteps = foot > 0 ? cornerSteps({foot, 0, 0, 0}, m_pixel) : 0;
    for (int step = footSteps; footSteps > 0 && step >= 0; --step)
        addCurvedFoot(M_PI / 2 * step / footSteps);
    if (footSteps == 0)
        rows.append({rect.bottom(), 0, QPointF(edge, 0)});
    // Heights within a curve were added apart from its steps; joined unsorted, the strips would
    // fold back.
    std::stable_sort(rows.begin(), rows.end(),
                     [](const Row &one, const Row &other) { return one.y < other.y; });

    // From the left: where it begins to show, where it is there, and the same towards the right.
    const auto addRow = [&](const Row &row, const QColor &color) {
        const qreal left = rect.left() + row.inset;
        const qreal right = rect.right() - row.inset;
        const auto first = next();
        add({left - row.out.x(), row.y + row.out.y()}, color, 0);
        add({left + row.out.x(), row.y - row.out.y()}, color);
        add({right - row.out.x(), row.y - row.out.y()}, color);
        add({right + row.out.x(), row.y + row.out.y()}, color, 0);
        return first;
    };
    // Inner rows are added twice, once for the strip above and once for the one below, so that the
    // two can differ in colour at the same height.
    for (qsizetype i = 0; i + 1 < rows.size(); ++i) {
        const auto [upperColor, lowerColor] = shades.over(rows.at(i).y, rows.at(i + 1).y);
        const quint32 upper = addRow(rows.at(i), upperColor);
        const quint32 lower = addRow(rows.at(i + 1), lowerColor);
        band(upper, lower, 4, false);
        // The bands just join one row to the next; the fade above the top needs two triangles of
        // its own.
        if (i == 0) {
            triangle(upper, upper + 1, upper + 2);
            triangle(upper, upper + 2, upper + 3);
        }
        // Likewise below a rounded foot; at a flat one the four vertices lie on one line.
        if (footSteps > 0 && i + 2 == rows.size()) {
            triangle(lower, lower + 1, lower + 2);
            triangle(lower, lower + 2, lower + 3);
        }
    }
}
