/*
 * Turns a drag of the mouse or of one finger into a pull of the whole area. Events come in two
 * ways, filtered from child items or sent to the area itself, and both lead to follow(). That one
 * watches from the press, asks mayTake() once the drag is long enough, and then grabs the pointer.
 * A pull finishes in end(), either let go with its distance and speed or canceled by a lost grab.
 */
#include "PullArea.h"

#include "DesignSystem/Controls/ItemKind.h"

#include <QGuiApplication>
#include <QPointerEvent>
#include <QStyleHints>

namespace {

constexpr ulong speedWindow = 100; // milliseconds before the release that tell its speed

} // namespace

PullArea::PullArea(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemIsFocusScope);
    setFiltersChildMouseEvents(true);
    setAcceptedMouseButtons(Qt::AllButtons); // the others do nothing, also not to what lies below
    setAcceptTouchEvents(true);
}

bool PullArea::childMouseEventFilter(QQuickItem *child, QEvent *event)
{
    return event->isPointerEvent() && follow(child, static_cast<QPointerEvent *>(event));
}

bool PullArea::follow(QQuickItem *child, QPointerEvent *event)
{
    const bool isOtherButton = event->type() == QEvent::MouseButtonPress &&
                               static_cast<QMouseEvent *>(event)->button() != Qt::LeftButton;
    // A second finger or another button ends the watching, but not a pull that already runs: its
    // events are still swallowed.
    if (event->pointCount() != 1 || isOtherButton) {
        m_watching = false;
        return m_pulling;
    }
    const QEventPoint &point = event->point(0);
    const QPointF position = point.scenePosition();
    switch (point.state()) {
    case QEventPoint::Pressed:
        m_watching = m_canPull && event->type() != QEvent::MouseButtonDblClick;
        m_start = position;
        m_samples.clear();
        note(position.y(), event->timestamp());
        return false;
    case QEventPoint::Updated: {
        if (!m_watching && !m_pulling)
            return false;
        note(position.y(), event->timestamp());
        const QPointF delta = position - m_start;
        if (!m_pulling) {
            // A little sooner than a list takes the drag for itself.
            const int threshold = QGuiApplication::styleHints()->startDragDistance() - 2;
            if (qMax(qAbs(delta.x()), qAbs(delta.y())) < threshold)
                return false;
            // Asked once a gesture: a drag that mayTake() refuses stays refused until the next
            // press, even if it turns downwards later.
            m_watching = false;
            if (!mayTake(child, delta.x(), delta.y()))
                return false;
            m_pulling = true;
            setKeepMouseGrab(true);
            setKeepTouchGrab(true);
            event->setExclusiveGrabber(point, this);
            Q_EMIT pullingChanged();
        }
        m_distance = delta.y();
        Q_EMIT distanceChanged();
        return true;
    }
    case QEventPoint::Released:
        m_watching = false;
        if (!m_pulling)
            return false;
        note(position.y(), event->timestamp());
        end(true);
        return true;
    default:
        return m_pulling;
    }
}

// Mostly sideways drags are refused, and upward ones without canRise. Then the items from the
// child up to this area have a say: one that keeps its grab holds the drag, and so does a list
// that moves sideways or, against a downward pull, one that can scroll and is not at its top.
bool PullArea::mayTake(QQuickItem *child, qreal dx, qreal dy) const
{
    if (qAbs(dx) > qAbs(dy) || (dy < 0 && !m_canRise))
        return false;
    for (QQuickItem *item = child; item && item != this; item = item->parentItem()) {
        if (!ItemKind::isFlickable(item)) {
            if (item->keepMouseGrab() || item->keepTouchGrab())
                return false;
            continue;
        }
        const bool scrolls = item->property("interactive").toBool() &&
                             item->property("contentHeight").toReal() > item->height();
        if (item->property("movingHorizontally").toBool())
            return false;
        if (dy > 0 && scrolls && !item->property("atYBeginning").toBool())
            return false;
    }
    return true;
}

void PullArea::note(qreal y, ulong time)
{
    m_samples.append({y, time});
    // Two samples stay in any case, for speed() needs a pair. With samples at 0, 50, 120 and 160
    // ms, the last one drops 0 and 50.
    while (m_samples.size() > 2 && m_samples.constFirst().time + speedWindow < time)
        m_samples.removeFirst();
}

qreal PullArea::speed() const
{
    if (m_samples.size() < 2)
        return 0;
    const Sample &first = m_samples.constFirst();
    const Sample &last = m_samples.constLast();
    // Who holds still before letting go lets go at rest.
    const ulong time = last.time - first.time;
    // From y 10 to 50 in 40 ms makes 1000 points a second. Two samples of the same millisecond
    // would divide by zero, so they count as rest.
    return time ? (last.y - first.y) * 1000 / qreal(time) : 0;
}

void PullArea::end(bool released)
{
    // A grab that is lost after the release, or before a pull was taken, stops here, so released()
    // is not followed by canceled().
    if (!m_pulling)
        return;
    // Kept aside, because the state is cleared before any signal goes out: who handles released()
    // finds the area already at rest.
    const qreal distance = m_distance;
    const qreal lastSpeed = speed();
    m_pulling = false;
    m_distance = 0;
    setKeepMouseGrab(false);
    setKeepTouchGrab(false);
    Q_EMIT pullingChanged();
    Q_EMIT distanceChanged();
    if (released)
        Q_EMIT this->released(distance, lastSpeed);
    else
        Q_EMIT canceled();
}

void PullArea::mousePressEvent(QMouseEvent *event)
{
    follow(this, event);
}

void PullArea::mouseMoveEvent(QMouseEvent *event)
{
    follow(this, event);
}

void PullArea::mouseReleaseEvent(QMouseEvent *event)
{
    follow(this, event);
}

void PullArea::mouseUngrabEvent()
{
    end(false);
}

void PullArea::touchEvent(QTouchEvent *event)
{
    if (event->type() == QEvent::TouchCancel)
        end(false);
    else
        follow(this, event);
    event->accept();
}

void PullArea::touchUngrabEvent()
{
    end(false);
}
