#pragma once

#include <QQuickItem>

// Places its children in rows as a Flow does, with each row in the middle. The arrow keys lead from one to
// another.
class CenteredFlow : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(qreal spacing MEMBER m_spacing NOTIFY spacingChanged)
    Q_PROPERTY(qreal rowSpacing MEMBER m_rowSpacing NOTIFY spacingChanged)
public:
    explicit CenteredFlow(QQuickItem *parent = nullptr);

Q_SIGNALS:
    void spacingChanged();

protected:
    void itemChange(ItemChange change, const ItemChangeData &data) override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void updatePolish() override;
    void keyPressEvent(QKeyEvent *event) override;

private:
    QQuickItem *beside(const QQuickItem *item, int key) const;

    qreal m_spacing = 8;
    qreal m_rowSpacing = 8;
};
