#pragma once

#include "SelectorConfig.h"

#include <QQuickItem>
#include <QVariantAnimation>
#include <QtQml/qqmlregistration.h>

// The moving part of a number picker. Drags with a fling, clicks, keys and typed texts select a
// step; what is drawn on top follows `position`. Only the user's doing is reported: opening a picker edits
// nothing.
class RulerScroller : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SelectorConfig config READ config WRITE setConfig NOTIFY configChanged)
    Q_PROPERTY(bool vertical READ isVertical NOTIFY configChanged)
    Q_PROPERTY(bool atBottom READ isAtBottom NOTIFY configChanged)
    Q_PROPERTY(int lastStep READ lastStep NOTIFY configChanged)
    // Points between two steps; from the configuration unless set.
    Q_PROPERTY(
        qreal stepLength READ stepLength WRITE setStepLength RESET resetStepLength NOTIFY stepLengthChanged)
    // A click selects the step under it instead of the next whole value on that side.
    Q_PROPERTY(bool selectsClickedStep MEMBER m_selectsClickedStep)

    // Shows the value; a click on it begins typing.
    Q_PROPERTY(QQuickItem *valueItem MEMBER m_valueItem)

    // The step under the indicator, a fraction while the ruler moves.
    Q_PROPERTY(qreal position READ position NOTIFY positionChanged)
    // The marked value as a step, -1 without one.
    Q_PROPERTY(qreal currentStep READ currentStep NOTIFY configChanged)
    Q_PROPERTY(QString valueText READ valueText NOTIFY valueChanged)
    // False while something stands in the value's place that the ruler doesn't have.
    Q_PROPERTY(bool isReady READ isReady NOTIFY isReadyChanged)
    // Keyboard focus, as opposed to that of a click.
    Q_PROPERTY(bool visualFocus READ hasVisualFocus NOTIFY visualFocusChanged)

    // Under these names accessibility asks for them.
    Q_PROPERTY(double value READ value NOTIFY configChanged)
    Q_PROPERTY(double minimumValue READ minimumValue NOTIFY configChanged)
    Q_PROPERTY(double maximumValue READ maximumValue NOTIFY configChanged)
    Q_PROPERTY(double stepSize READ stepSize NOTIFY configChanged)

public:
    explicit RulerScroller(QQuickItem *parent = nullptr);

    const SelectorConfig &config() const { return m_config; }
    void setConfig(const SelectorConfig &config);
    bool isVertical() const { return m_config.position == SelectorConfigPosition::vertical; }
    bool isAtBottom() const { return m_config.position == SelectorConfigPosition::horizontalBottom; }
    int lastStep() const { return m_config.lastStep(); }
    qreal stepLength() const;
    void setStepLength(qreal length);
    void resetStepLength() { setStepLength(0); }

    double value() const { return m_value; }
    double minimumValue() const { return m_config.minimumValue; }
    double maximumValue() const { return m_config.maximumValue; }
    double stepSize() const { return m_config.stepValue; }
    qreal position() const { return m_position; }
    qreal currentStep() const;
    QString valueText() const { return m_config.text(m_value); }
    bool isReady() const { return m_isReady; }
    bool hasVisualFocus() const { return m_visualFocus; }

    Q_INVOKABLE QString textAt(int step) const { return m_config.text(m_config.valueAt(step)); }
    Q_INVOKABLE void stepBy(int steps);
    // Typing goes from beginTyping() over a type() for each key to one that is over. A text selects what it
    // means; one that the ruler doesn't have is never taken as another value: the one from before comes back.
    // Then they answer what can be chosen: "30 – 300". While somebody types, a small number may still grow.
    Q_INVOKABLE void beginTyping() { m_valueBeforeTyping = m_value; }
    Q_INVOKABLE QString type(const QString &text, bool isOver);

Q_SIGNALS:
    void configChanged();
    void stepLengthChanged();
    void positionChanged();
    void valueChanged();
    void isReadyChanged();
    void visualFocusChanged();
    // The user chose this value, in the picker's unit.
    void valueSelected(double value);
    // With the first digit, or without any after a click on the value or Backspace.
    void typingStarted(const QString &text);
    // Typing begins with what was copied elsewhere.
    void pasted();

protected:
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseUngrabEvent() override;
    void keyPressEvent(QKeyEvent *event) override;
    void focusInEvent(QFocusEvent *event) override;
    void focusOutEvent(QFocusEvent *event) override;

private:
    struct Sample
    {
        quint64 time;
        qreal place;
    };

    void click(const QPointF &point);
    void release(qreal stepsPerSecond);
    // With `selects`, whatever passes the indicator on the way is selected.
    void moveTo(qreal step, int duration, QEasingCurve::Type easing, bool selects);
    void select(int step);
    void selectValue(double value);
    void setReady(bool isReady);
    QString limits() const;
    bool has(const std::optional<double> &value) const;
    void selectAndMoveTo(int step);
    void setPosition(qreal position);
    void setVisualFocus(bool focus);
    // How far along the ruler a point is, in the direction in which dragging raises the value.
    qreal place(const QPointF &point) const { return isVertical() ? point.y() : -point.x(); }

    SelectorConfig m_config;
    qreal m_stepLength = 0;
    double m_value = 0;
    double m_valueBeforeTyping = 0;
    bool m_isReady = true;
    qreal m_position = 0;
    qreal m_rest = 0; // where the ruler comes to rest
    QVariantAnimation m_motion;
    std::vector<Sample> m_samples;
    QPointF m_pressedAt;
    qreal m_pressedPosition = 0;
    bool m_pressed = false;
    bool m_dragging = false;
    bool m_caught = false; // the press stopped a moving ruler, so it is no click
    bool m_selectsOnTheWay = false;
    bool m_selectsClickedStep = false;
    QQuickItem *m_valueItem = nullptr; // a child
    bool m_visualFocus = false;
};
