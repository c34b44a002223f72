#pragma once

#include "DesignSystem/Painting/PaintedItem.h"

// Falling snow, as it is at a moment.
class Snowfall : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal time MEMBER m_time NOTIFY timeChanged) // in seconds
    Q_PROPERTY(int flakes MEMBER m_flakes NOTIFY flakesChanged)
    // Of the largest flakes, in points
    Q_PROPERTY(qreal size MEMBER m_size NOTIFY sizeChanged)
    // How far the near flakes are blown aside
    Q_PROPERTY(qreal drift MEMBER m_drift NOTIFY driftChanged)
    // The share of the way on which they become fainter, as over words
    Q_PROPERTY(qreal melts MEMBER m_melts NOTIFY meltsChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void timeChanged();
    void flakesChanged();
    void sizeChanged();
    void driftChanged();
    void meltsChanged();

protected:
    void paint(QPainter &painter) const override;
    QRectF painted() const override { return boundingRect().adjusted(-m_size, -m_size, m_size, m_size); }

private:
    qreal m_time = 0;
    int m_flakes = 60;
    qreal m_size = 6;
    qreal m_drift = 0;
    qreal m_melts = 0;
};
