#pragma once

#include <QQuickItem>
#include <optional>

class QPainter;

// Base of what is drawn with a painter and then kept as a picture. A change of any of a subclass's properties
// draws it again.
class PaintedItem : public QQuickItem
{
    Q_OBJECT
public:
    explicit PaintedItem(QQuickItem *parent = nullptr);

protected:
    virtual void paint(QPainter &painter) const = 0;
    // All that it paints lies in here.
    virtual QRectF painted() const { return boundingRect(); }

    // An item that is plain inside may be painted smaller than it is: its middle is then stretched.
    virtual std::optional<QSizeF> stretch() const { return {}; }

    // Items for which this is the same look alike at the same size, and are painted once.
    virtual QByteArray look() const { return {}; }

    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
    QImage draw(const QRect &place, const QTransform &scale) const;
};
