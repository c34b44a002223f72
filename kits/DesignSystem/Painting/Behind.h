#pragma once

#include <QQuickItem>
#include <memory>

class BehindMemory;

// Cuts a shape out of what is painted between two of these, where no graphics card does it: the first one
// remembers what lies behind, the second brings it back outside of the shape. Used by Masked.
class Behind : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    // The one that remembered; the first has none.
    Q_PROPERTY(Behind *first MEMBER m_first NOTIFY shapeChanged)
    // The shape reaches from the upper left corner to this size.
    Q_PROPERTY(QSizeF shape MEMBER m_shape NOTIFY shapeChanged)
    Q_PROPERTY(qreal upperRadius MEMBER m_upperRadius NOTIFY shapeChanged)
    Q_PROPERTY(qreal lowerRadius MEMBER m_lowerRadius NOTIFY shapeChanged)
    // The width in which it vanishes towards both sides.
    Q_PROPERTY(qreal fade MEMBER m_fade NOTIFY shapeChanged)
public:
    explicit Behind(QQuickItem *parent = nullptr);

Q_SIGNALS:
    void shapeChanged();

protected:
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

    Behind *m_first = nullptr;
    QSizeF m_shape;
    qreal m_upperRadius = 0;
    qreal m_lowerRadius = 0;
    qreal m_fade = 0;
    std::shared_ptr<BehindMemory> m_memory;
};
