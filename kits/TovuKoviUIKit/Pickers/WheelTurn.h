#pragma once

#include <QQuickItem>

// Lies over a picker and turns it with the mouse's wheel, once the pointer has moved over it or clicked.
// Where the picker merely came under a resting pointer, the page around keeps the wheel.
class WheelTurn : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
public:
    explicit WheelTurn(QQuickItem *parent = nullptr);

Q_SIGNALS:
    // By whole notches, away from the user first
    void turned(int notches);

protected:
    void hoverEnterEvent(QHoverEvent *event) override;
    void hoverMoveEvent(QHoverEvent *event) override;
    void hoverLeaveEvent(QHoverEvent *event) override;
    void mousePressEvent(QMouseEvent *event) override;
    void wheelEvent(QWheelEvent *event) override;

private:
    QPointF m_arrivedAt; // in the window
    bool m_isWanted = false;
    int m_turned = 0; // what of a notch
};
