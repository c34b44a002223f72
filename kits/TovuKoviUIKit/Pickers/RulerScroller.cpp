/*
 * Lets a value be chosen on a ruler by dragging, clicking, keys or typed text. Three things are
 * kept apart: m_position is the step that shows now, m_rest the step where a motion ends, and
 * m_value the chosen value. Clicks, keys and valid text go through selectAndMoveTo, which chooses
 * at once and only then lets the ruler follow. A drag chooses as it moves and ends in release,
 * whose motion goes on choosing the steps it passes. m_selectsOnTheWay tells these two motions
 * apart.
 */
#include "RulerScroller.h"

#include <QGuiApplication>
#include <QStyleHints>
#include <cmath>

namespace {

constexpr qreal GlideTime = 0.25;       // seconds; a fling runs on by its speed times this
constexpr quint64 PauseBeforeEnd = 60;  // milliseconds of rest after which letting go is no fling
constexpr quint64 SpeedWindow = 90;     // milliseconds whose movement tells the speed
constexpr qreal SnapDuration = 220;     // milliseconds
constexpr qreal DeadZone = 10;          // points beside the indicator where a click moves nothing
constexpr qreal OverscrollShare = 0.35; // of a drag beyond the ends

} // namespace

RulerScroller::RulerScroller(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemIsFocusScope);
    setActiveFocusOnTab(true);
    setAcceptedMouseButtons(Qt::LeftButton);
    connect(&m_motion, &QVariantAnimation::valueChanged, this, [this](const QVariant &value) {
        setPosition(value.toReal());
        if (m_selectsOnTheWay)
            select(int(std::lround(m_position)));
    });
}

void RulerScroller::setConfig(const SelectorConfig &config)
{
    // The same start in the same unit says nothing new: the selection stays. Else the picker begins again.
    const bool keepsValue =
        m_config.startValue() == config.startValue() && m_config.unitText == config.unitText;
    m_config = config;
    m_motion.stop();
    if (!keepsValue)
        m_value = config.startValue();
    // A kept value has to fit the new range, too.
    m_value = std::clamp(m_value, config.minimumValue, config.maximumValue);
    m_rest = config.stepOf(m_value);
    setPosition(m_rest);
    Q_EMIT configChanged();
    Q_EMIT stepLengthChanged();
    // Sent even if the number is the same, since a step can stand for another value in the new
    // config.
    Q_EMIT positionChanged();
    Q_EMIT valueChanged();
}

qreal RulerScroller::stepLength() const
{
    return m_stepLength > 0 ? m_stepLength : m_config.valuesSpacing * m_config.stepValue;
}

void RulerScroller::setStepLength(qreal length)
{
    if (length == m_stepLength)
        return;
    m_stepLength = length;
    Q_EMIT stepLengthChanged();
}

qreal RulerScroller::currentStep() const
{
    return m_config.currentValue ? m_config.stepOf(m_config.converted(*m_config.currentValue)) : -1;
}

void RulerScroller::setPosition(qreal position)
{
    if (position == m_position)
        return;
    m_position = position;
    Q_EMIT positionChanged();
}

void RulerScroller::select(int step)
{
    // A drag beyond the ends comes here with a step outside the ruler; the clamp chooses the end
    // itself.
    setReady(true);
    selectValue(m_config.valueAt(std::clamp(step, 0, lastStep())));
}

void RulerScroller::selectValue(double value)
{
    // Only a new choice sends valueSelected; setConfig changes the value with valueChanged alone.
    if (value == m_value)
        return;
    m_value = value;
    Q_EMIT valueChanged();
    Q_EMIT valueSelected(value);
}

void RulerScroller::moveTo(qreal step, int duration, QEasingCurve::Type easing, bool selects)
{
    // Set before the motion starts, because the handler of its valueChanged reads it.
    m_selectsOnTheWay = selects;
    m_rest = std::clamp(step, 0.0, qreal(lastStep()));
    m_motion.stop();
    m_motion.setStartValue(m_position);
    m_motion.setEndValue(m_rest);
    m_motion.setDuration(duration);
    m_motion.setEasingCurve(easing);
    m_motion.start();
}

void RulerScroller::selectAndMoveTo(int step)
{
    step = std::clamp(step, 0, lastStep());
    // The motion must not select: the target is chosen right here, and the steps on the way would
    // be reported as choices.
    moveTo(step, SnapDuration, QEasingCurve::OutCubic, false);
    select(step);
}

// Counts from m_rest, not from m_position, so quick key presses add up while the motion still
// runs. From 3.4, one step up gives 4 and one down gives 3.
void RulerScroller::stepBy(int steps)
{
    // From between two steps, the first move goes to the next one.
    const qreal from = steps > 0 ? std::floor(m_rest) : std::ceil(m_rest);
    selectAndMoveTo(int(from) + steps);
}

bool RulerScroller::has(const std::optional<double> &value) const
{
    return value && *value >= minimumValue() && *value <= maximumValue();
}

void RulerScroller::setReady(bool isReady)
{
    if (std::exchange(m_isReady, isReady) != isReady)
        Q_EMIT isReadyChanged();
}

QString RulerScroller::type(const QString &text, bool isOver)
{
    const std::optional<double> value = m_config.value(text);
    // An empty text is no mistake: it brings back the value from before typing and leaves the
    // picker ready.
    setReady(has(value) || text.isEmpty());
    if (has(value)) {
        selectAndMoveTo(int(std::lround(m_config.stepOf(*value))));
        return {};
    }
    moveTo(m_config.stepOf(m_valueBeforeTyping), SnapDuration, QEasingCurve::OutCubic, false);
    selectValue(m_valueBeforeTyping);
    // Too large a value shows the limits at once, as more digits can't help. With a minimum of 30,
    // a 1 may still become 150, so it is reported only when typing is over. An empty optional is
    // less than a number and waits likewise.
    return value > maximumValue() || (isOver && !m_isReady) ? limits() : QString();
}

QString RulerScroller::limits() const
{
    return m_config.text(minimumValue()) + QStringLiteral(" – ") + m_config.text(maximumValue());
}

void RulerScroller::click(const QPointF &point)
{
    if (m_valueItem && m_valueItem->contains(mapToItem(m_valueItem, point))) {
        Q_EMIT typingStarted({});
        return;
    }
    const qreal beside = place(point) - place(boundingRect().center());
    // With m_rest at 20 and steps 10 long, a beside of -30 chooses step 23.
    if (m_selectsClickedStep)
        return selectAndMoveTo(int(std::lround(m_rest - beside / stepLength())));
    if (std::abs(beside) <= DeadZone)
        return setReady(true); // it's the one that is meant
    // Goes to the next whole value. The 0.01 moves a value that is whole already: 70 becomes 71 or
    // 69, while 70.5 becomes 71 or 70.
    const double whole = beside < 0 ? std::ceil(m_value + 0.01) : std::floor(m_value - 0.01);
    selectAndMoveTo(int(std::lround(m_config.stepOf(whole))));
}

void RulerScroller::release(qreal stepsPerSecond)
{
    // At step 20 with 40 steps a second, the aim is 20 + 40 * 0.25 = 30. moveTo cuts off an aim
    // beyond the ends.
    const qreal end = std::round(m_position + stepsPerSecond * GlideTime);
    // An exponential slow-down that starts with the speed of the hand: its curve ends after ln(1000) of that
    // time.
    const bool fling = std::abs(end - m_position) * stepLength() > 24;
    moveTo(end, fling ? int(GlideTime * 6900) : int(SnapDuration),
           fling ? QEasingCurve::OutExpo : QEasingCurve::OutCubic, true);
}

void RulerScroller::mousePressEvent(QMouseEvent *event)
{
    forceActiveFocus(Qt::MouseFocusReason);
    // Only a motion that still chooses can be caught; letting go then settles on the nearest step
    // instead of counting as a click.
    m_caught = m_motion.state() == QAbstractAnimation::Running && m_selectsOnTheWay;
    m_motion.stop();
    // What was chosen already is where the hand takes hold.
    if (!m_selectsOnTheWay)
        setPosition(m_rest);
    m_pressed = true;
    m_dragging = false;
    m_pressedAt = event->position();
    m_pressedPosition = m_position;
    m_samples = {{event->timestamp(), place(event->position())}};
    // A page that scrolls the same way must not take the drag over.
    setKeepMouseGrab(isVertical());
    setKeepTouchGrab(isVertical());
}

void RulerScroller::mouseMoveEvent(QMouseEvent *event)
{
    const QPointF moved = event->position() - m_pressedAt;
    const qreal along = isVertical() ? moved.y() : moved.x();
    const qreal across = isVertical() ? moved.x() : moved.y();
    if (!m_dragging) {
        // Half the platform's distance begins a drag, if the hand moves at least as far along the
        // ruler as across. For a distance of 10, a horizontal ruler takes (7, 6) but not (6, 7).
        if (std::abs(along) < QGuiApplication::styleHints()->startDragDistance() / 2.0 ||
            std::abs(along) < std::abs(across))
            return;
        m_dragging = true;
        setKeepMouseGrab(true);
        setKeepTouchGrab(true);
    }
    const qreal here = place(event->position());
    m_samples.push_back({event->timestamp(), here});
    // The sample just added stays, so there is a front and a back on release.
    std::erase_if(m_samples, [now = event->timestamp()](const Sample &sample) {
        return sample.time + SpeedWindow < now;
    });
    qreal position = m_pressedPosition + (here - place(m_pressedAt)) / stepLength();
    const qreal inside = std::clamp(position, 0.0, qreal(lastStep()));
    // With 100 as the last step, a drag to 110 shows 103.5.
    position = inside + (position - inside) * OverscrollShare;
    setPosition(position);
    select(int(std::lround(position)));
}

void RulerScroller::mouseReleaseEvent(QMouseEvent *event)
{
    // With m_pressed cleared, an ungrab that follows the release doesn't settle the ruler a second
    // time.
    if (!std::exchange(m_pressed, false))
        return;
    setKeepMouseGrab(false);
    setKeepTouchGrab(false);
    if (!m_dragging)
        return m_caught ? release(0) : click(event->position());
    m_dragging = false;
    const Sample &first = m_samples.front();
    const Sample &last = m_samples.back();
    const bool paused = last.time + PauseBeforeEnd < event->timestamp();
    const qreal seconds = qreal(last.time - first.time) / 1000;
    // 80 points in 0.08 seconds, with steps 10 long, are 100 steps a second. A single sample spans
    // no time and would divide by zero.
    release(paused || seconds <= 0 ? 0 : (last.place - first.place) / stepLength() / seconds);
}

// A press that neither dragged nor caught a motion leaves the ruler at rest, so nothing has to
// settle.
void RulerScroller::mouseUngrabEvent()
{
    // Someone else took the drag over.
    if (std::exchange(m_pressed, false) && (std::exchange(m_dragging, false) || m_caught))
        release(0);
}

void RulerScroller::keyPressEvent(QKeyEvent *event)
{
    setVisualFocus(hasActiveFocus()); // the keys of a neighbour come here, too
    // A whole unit, or ten steps where each step is one.
    const int page = m_config.stepsPerUnit() > 1 ? m_config.stepsPerUnit() : 10;
    switch (event->key()) {
    case Qt::Key_Right:
    case Qt::Key_Up:
        return stepBy(1);
    case Qt::Key_Left:
    case Qt::Key_Down:
        return stepBy(-1);
    case Qt::Key_PageUp:
        return stepBy(page);
    case Qt::Key_PageDown:
        return stepBy(-page);
    case Qt::Key_Home:
        return selectAndMoveTo(0);
    case Qt::Key_End:
        return selectAndMoveTo(lastStep());
    default:
        break;
    }
    // A digit opens typing and is handed on as its first character. Keys that no branch takes are
    // ignored, so that the parent item gets them.
    const QString text = event->text();
    if (text.size() == 1 && text.front().isDigit())
        Q_EMIT typingStarted(text);
    else if (event->key() == Qt::Key_Backspace)
        Q_EMIT typingStarted({});
    else if (event->matches(QKeySequence::Paste))
        Q_EMIT pasted();
    else
        event->ignore();
}

void RulerScroller::setVisualFocus(bool focus)
{
    if (std::exchange(m_visualFocus, focus) != focus)
        Q_EMIT visualFocusChanged();
}

void RulerScroller::focusInEvent(QFocusEvent *event)
{
    QQuickItem::focusInEvent(event);
    // Focus taken by a press stays unmarked until a key is used.
    setVisualFocus(event->reason() == Qt::TabFocusReason || event->reason() == Qt::BacktabFocusReason);
}

void RulerScroller::focusOutEvent(QFocusEvent *event)
{
    QQuickItem::focusOutEvent(event);
    setVisualFocus(false);
}
