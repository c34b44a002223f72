/*
 * Draws a burst of confetti for the moment m_time. Nothing is kept for a piece between two
 * paintings: its place, turn and size are worked out from its number and the time.
 */
#include "Confetti.h"

#include "Scatter.h"

#include <QPainter>
#include <QtMath>
#include <algorithm>
#include <cmath>

namespace {

constexpr int pieces = 90;
constexpr QRgb colors[] = {0xfff2c14e, 0xffffffff, 0xff6cd9a0, 0xff74bdff, 0xffea7f92, 0xfff08a3c};

} // namespace

void Confetti::paint(QPainter &painter) const
{
    if (m_time <= 0 || m_time >= lasts())
        return;
    painter.setPen(Qt::NoPen);
    const QPointF middle = boundingRect().center();
    const qreal reach = std::min(width(), height());
    for (int piece = 0; piece < pieces; ++piece) {
        // Thrown in all directions, but mostly up; the air soon slows it down, then it falls.
        const qreal angle = 2 * M_PI * scatter(piece, 0);
        // The way nears its full length quickly: about 96 % of it is done at a time of 1.
        const qreal way = reach * (0.25 + 0.6 * scatter(piece, 1)) * (1 - std::exp(-3.2 * m_time));
        const qreal fall = reach * (0.1 + 0.12 * scatter(piece, 2)) * m_time * m_time;
        // y grows downwards, so taking 0.35 off the sine shifts the whole burst upwards.
        const QPointF place = middle + QPointF(way * std::cos(angle), way * (std::sin(angle) - 0.35) + fall);
        const qreal turn = 6.3 * scatter(piece, 3) + m_time * (2 + 6 * scatter(piece, 4));
        const qreal length = 7 + 7 * scatter(piece, 5);
        // The changing breadth makes a piece seem to flip over; the 0.15 keeps it from vanishing
        // edge-on.
        const qreal breadth = length * 0.6 * std::max(0.15, std::abs(std::cos(turn * 1.7)));
        const QPointF along = QPointF(std::cos(turn), std::sin(turn)) * length / 2;
        const QPointF across = QPointF(-std::sin(turn), std::cos(turn)) * breadth / 2;
        QColor color(colors[piece % int(std::size(colors))]);
        // Opaque until 0.7 before the end, then fading: half transparent at 0.35.
        color.setAlphaF(float(std::clamp((lasts() - m_time) / 0.7, 0.0, 1.0)));
        painter.setBrush(color);
        painter.drawConvexPolygon(QPolygonF({place + along + across, place + along - across,
                                             place - along - across, place - along + across}));
    }
}
