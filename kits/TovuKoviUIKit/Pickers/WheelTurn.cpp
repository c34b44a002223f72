/*
 * Collects wheel movement into whole notches, but only after the pointer has moved or pressed
 * here; until then wheel events are ignored and pass on. Leaving ends that permission.
 */
#include "WheelTurn.h"

namespace {

constexpr qreal Jitter = 4; // points; a hand on the wheel doesn't rest quite

} // namespace

WheelTurn::WheelTurn(QQuickItem *parent) : QQuickItem(parent)
{
    setAcceptHoverEvents(true);
    setAcceptedMouseButtons(Qt::AllButtons);
}

void WheelTurn::hoverEnterEvent(QHoverEvent *event)
{
    // Under a resting pointer both places are the same.
    m_arrivedAt = mapToScene(event->oldPosF());
    hoverMoveEvent(event);
}

void WheelTurn::hoverMoveEvent(QHoverEvent *event)
{
    // Measured in the scene from where the pointer arrived, so scrolling beneath a resting pointer
    // counts as nothing and slow movements add up.
    const QPointF moved = mapToScene(event->position()) - m_arrivedAt;
    m_isWanted = m_isWanted || moved.manhattanLength() > Jitter;
    event->ignore();
}

void WheelTurn::hoverLeaveEvent(QHoverEvent *event)
{
    m_isWanted = false;
    event->ignore();
}

void WheelTurn::mousePressEvent(QMouseEvent *event)
{
    m_isWanted = true;
    // Left to the picker underneath, which needs the click.
    event->ignore();
}

void WheelTurn::wheelEvent(QWheelEvent *event)
{
    if (!m_isWanted) {
        event->ignore();
        return;
    }
    const QPoint turned = event->angleDelta();
    m_turned += std::abs(turned.y()) >= std::abs(turned.x()) ? turned.y() : -turned.x();
    constexpr int notch = QWheelEvent::DefaultDeltasPerStep;
    // Small turns add up: three of 50 make 150, one notch of 120, and 30 stay for the next.
    if (const int notches = m_turned / notch) {
        m_turned -= notches * notch;
        Q_EMIT this->turned(notches);
    }
    event->accept();
}
