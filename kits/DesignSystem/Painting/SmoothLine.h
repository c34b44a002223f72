#pragma once

#include "PaintedItem.h"

// The line of a chart: smooth through its points, with a soft shadow and a fill that fades towards its foot.
class SmoothLine : public PaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    // In the item's own units, left to right.
    Q_PROPERTY(QList<QPointF> points MEMBER m_points NOTIFY pointsChanged)
    // The share of the width that is drawn, for a line that grows in.
    Q_PROPERTY(qreal to MEMBER m_to NOTIFY toChanged)
    Q_PROPERTY(qreal curvature MEMBER m_curvature NOTIFY curvatureChanged)
    Q_PROPERTY(qreal lineWidth MEMBER m_lineWidth NOTIFY lineWidthChanged)
    Q_PROPERTY(QColor color MEMBER m_color NOTIFY colorChanged)
    Q_PROPERTY(QColor fillTop MEMBER m_fillTop NOTIFY fillTopChanged)
    Q_PROPERTY(QColor fillFoot MEMBER m_fillFoot NOTIFY fillFootChanged)
    Q_PROPERTY(QColor shadowColor MEMBER m_shadowColor NOTIFY shadowColorChanged)
public:
    using PaintedItem::PaintedItem;

Q_SIGNALS:
    void pointsChanged();
    void toChanged();
    void curvatureChanged();
    void lineWidthChanged();
    void colorChanged();
    void fillTopChanged();
    void fillFootChanged();
    void shadowColorChanged();

protected:
    void build(Mesh &mesh) const override;

private:
    QList<QPointF> m_points;
    qreal m_to = 1;
    qreal m_curvature = 0.5;
    qreal m_lineWidth = 2;
    QColor m_color = Qt::black;
    QColor m_fillTop = Qt::transparent;
    QColor m_fillFoot = Qt::transparent;
    QColor m_shadowColor = Qt::transparent;
};
