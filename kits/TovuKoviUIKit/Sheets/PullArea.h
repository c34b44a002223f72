#pragma once

#include <QQuickItem>

class QQuickFlickable;

// Lets its content be pulled down as a whole, and up where `canRise`: from any point that no control
// needs for itself, also from the top of a scrolled list.
class PullArea : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool canPull MEMBER m_canPull NOTIFY canPullChanged)
    Q_PROPERTY(bool canRise MEMBER m_canRise NOTIFY canRiseChanged)
    Q_PROPERTY(bool pulling READ isPulling NOTIFY pullingChanged)
    Q_PROPERTY(qreal distance READ distance NOTIFY distanceChanged) // downwards, in points

public:
    explicit PullArea(QQuickItem *parent = nullptr);

    bool isPulling() const { return m_pulling; }
    qreal distance() const { return m_distance; }

Q_SIGNALS:
    void canPullChanged();
    void canRiseChanged();
    void pullingChanged();
    void distanceChanged();
    // Let go; the speed is in points a second, downwards.
    void released(qreal distance, qreal speed);
    // Taken away by something else.
    void canceled();

protected:
    bool childMouseEventFilter(QQuickItem *child, QEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseUngrabEvent() override;
    void touchEvent(QTouchEvent *event) override;
    void touchUngrabEvent() override;

private:
    bool follow(QQuickItem *child, QPointerEvent *event);
    bool mayTake(QQuickItem *child, qreal dx, qreal dy) const;
    void note(qreal y, ulong time);
    qreal speed() const;
    void end(bool released);

    struct Sample
    {
        qreal y;
        ulong time;
    };
    bool m_canPull = true;
    bool m_canRise = false;
    bool m_watching = false;
    bool m_pulling = false;
    QPointF m_start;
    qreal m_distance = 0;
    QList<Sample> m_samples;
};
