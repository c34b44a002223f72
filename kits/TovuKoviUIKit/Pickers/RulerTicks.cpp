/*
 * Paints the stretch of a ruler that is in view, and again whenever the ruler moves or its
 * configuration changes. paint() draws the way to the marked value first, so that the ticks and
 * numbers lie on top of it. place() turns a step into points along the ruler and area() turns such
 * points into a rectangle for either direction. These helpers read m_ruler unchecked, so paint()
 * tests it before it calls them.
 */
#include "RulerTicks.h"

#include <QLinearGradient>
#include <QPainter>
#include <cmath>

namespace {

constexpr qreal Fade = 40; // points over which the scale vanishes towards both ends

} // namespace

RulerTicks::RulerTicks(QQuickItem *parent) : QQuickPaintedItem(parent)
{
    setAntialiasing(true);
    connect(this, &RulerTicks::lookChanged, this, [this] { update(); });
}

void RulerTicks::setRuler(RulerScroller *ruler)
{
    if (ruler == m_ruler)
        return;
    // Otherwise the former ruler would go on causing repaints here.
    if (m_ruler)
        disconnect(m_ruler, nullptr, this, nullptr);
    m_ruler = ruler;
    if (ruler) {
        connect(ruler, &RulerScroller::positionChanged, this, [this] { update(); });
        connect(ruler, &RulerScroller::configChanged, this, [this] { update(); });
        connect(ruler, &RulerScroller::stepLengthChanged, this, [this] { update(); });
    }
    update();
    Q_EMIT rulerChanged();
}

// The ruler's position lies in the middle. At position 10, with 8 points a step and a length of
// 400, step 15 is at 240, or at 160 on an upright ruler, where y grows downwards.
qreal RulerTicks::place(qreal step) const
{
    // Larger values stand to the right, or higher.
    const qreal beside = (step - m_ruler->position()) * m_ruler->stepLength();
    return length() / 2 + (m_ruler->isVertical() ? -beside : beside);
}

// With a tick length of 45, a short tick of depth 10 to 45 covers y 10 to 45 on a flat ruler and x
// 0 to 35 on an upright one.
QRectF RulerTicks::area(qreal from, qreal to, qreal top, qreal bottom) const
{
    // An upright ruler has its short ticks at the same edge as the long ones.
    return m_ruler->isVertical()
               ? QRectF(QPointF(m_tickLength - bottom, from), QPointF(m_tickLength - top, to))
               : QRectF(QPointF(from, top), QPointF(to, bottom));
}

// The alpha falls evenly within Fade of either end: 10 points from it a quarter is left, beyond it
// nothing.
QColor RulerTicks::faded(QColor color, qreal place) const
{
    const qreal share = std::clamp(std::min(place, length() - place) / Fade, 0.0, 1.0);
    color.setAlphaF(color.alphaF() * float(share));
    return color;
}

void RulerTicks::paint(QPainter *painter)
{
    if (!m_ruler || m_ruler->stepLength() <= 0 || length() <= 0)
        return;
    painter->setPen(Qt::NoPen);
    painter->setFont(m_font);
    if (m_ruler->currentStep() >= 0)
        paintMark(painter);

    // Steps in view on each side of the middle: 400 points at 8 a step give 25, so position 100
    // draws steps 75 to 125, cut to the range.
    const qreal inView = length() / 2 / m_ruler->stepLength();
    const int first = std::max(0, int(std::ceil(m_ruler->position() - inView)));
    const int last = std::min(m_ruler->lastStep(), int(std::floor(m_ruler->position() + inView)));
    for (int step = first; step <= last; ++step) {
        const bool whole = m_ruler->config().isWhole(step);
        const qreal x = place(step);
        const qreal half = whole ? 1 : 0.75;
        painter->setBrush(faded(whole ? m_wholeColor : m_stepColor, x));
        painter->drawRoundedRect(area(x - half, x + half, whole ? 0 : 10, m_tickLength), half, half);
        if (whole)
            paintNumber(painter, step);
    }
}

void RulerTicks::paintNumber(QPainter *painter, int step) const
{
    const qreal x = place(step);
    const QRectF room = m_ruler->isVertical()
                            ? QRectF(m_tickLength + 8, x - 10, 60, 20)
                            : QRectF(x - 30, m_tickLength + 4, 60, height() - m_tickLength - 4);
    painter->setPen(faded(m_stepColor, x));
    painter->drawText(room, m_ruler->isVertical() ? Qt::AlignVCenter | Qt::AlignLeft : Qt::AlignCenter,
                      m_ruler->config().wholeText(step));
    // The ticks that paint() draws next have no outline.
    painter->setPen(Qt::NoPen);
}

void RulerTicks::paintMark(QPainter *painter) const
{
    const qreal middle = length() / 2;
    const qreal mark = place(m_ruler->currentStep());
    QLinearGradient gradient({0, 0}, m_ruler->isVertical() ? QPointF(0, length()) : QPointF(length(), 0));
    QColor way = m_markColor;
    way.setAlphaF(0.16F);
    gradient.setColorAt(0, faded(way, 0));
    // On a scale shorter than twice Fade the two inner stops would change places, so they stop at
    // the middle.
    gradient.setColorAt(std::min(0.5, Fade / length()), way);
    gradient.setColorAt(std::max(0.5, 1 - Fade / length()), way);
    gradient.setColorAt(1, faded(way, 0));
    painter->setBrush(gradient);
    painter->drawRect(area(std::min(middle, mark), std::max(middle, mark), 10, m_tickLength));
    painter->setBrush(faded(m_markColor, mark));
    painter->drawRoundedRect(area(mark - 1.5, mark + 1.5, 0, m_tickLength), 1.5, 1.5);
}
