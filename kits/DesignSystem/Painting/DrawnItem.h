#pragma once

#include <QQuickItem>

class QPainter;

// Base of what is drawn with a painter and then kept as a picture. Its edges stay soft where it is turned or
// scaled.
class DrawnItem : public QQuickItem
{
    Q_OBJECT
public:
    explicit DrawnItem(QQuickItem *parent = nullptr);

protected:
    virtual void paint(QPainter *painter) = 0;

    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;
};
