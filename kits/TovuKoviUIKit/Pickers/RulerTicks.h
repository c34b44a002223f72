#pragma once

#include "RulerScroller.h"

#include <QFont>
#include <QPointer>
#include <QQuickPaintedItem>

// The scale of a ruler: long ticks with their number at whole values, short ones between, and the way to the
// marked value. Only what is in view is drawn, so the length of the ruler costs nothing.
class RulerTicks : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RulerScroller *ruler READ ruler WRITE setRuler NOTIFY rulerChanged)
    Q_PROPERTY(QColor wholeColor MEMBER m_wholeColor NOTIFY lookChanged)
    Q_PROPERTY(QColor stepColor MEMBER m_stepColor NOTIFY lookChanged)
    Q_PROPERTY(QColor markColor MEMBER m_markColor NOTIFY lookChanged)
    Q_PROPERTY(QFont font MEMBER m_font NOTIFY lookChanged)
    Q_PROPERTY(qreal tickLength MEMBER m_tickLength NOTIFY lookChanged)

public:
    explicit RulerTicks(QQuickItem *parent = nullptr);

    RulerScroller *ruler() const { return m_ruler; }
    void setRuler(RulerScroller *ruler);
    void paint(QPainter *painter) override;

Q_SIGNALS:
    void rulerChanged();
    void lookChanged();

private:
    // Where a step lies along the ruler.
    qreal place(qreal step) const;
    // The rectangle from one place along the ruler to another, and from one depth to another.
    QRectF area(qreal from, qreal to, qreal top, qreal bottom) const;
    qreal length() const { return m_ruler->isVertical() ? height() : width(); }
    QColor faded(QColor color, qreal place) const;
    void paintMark(QPainter *painter) const;
    void paintNumber(QPainter *painter, int step) const;

    QPointer<RulerScroller> m_ruler;
    QColor m_wholeColor;
    QColor m_stepColor;
    QColor m_markColor;
    QFont m_font;
    qreal m_tickLength = 45;
};
