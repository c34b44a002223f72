#pragma once

#include <QObject>
#include <QPointF>
#include <QQmlEngine>
#include <QQuickItem>

// Where a menu or popover stands beside the button that opened it, and whether the keyboard goes back there.
class MenuPlacement : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON

public:
    static constexpr qreal gap = 8;

    using QObject::QObject;

    // In the button's coordinates: below it, or above it where the menu doesn't fit below and there is
    // more room; along the side of the button that is nearer to the window's edge.
    Q_INVOKABLE static QPointF place(QQuickItem *button, const QSizeF &menu);
    // Whether the keyboard waits for somebody around the button to take it.
    Q_INVOKABLE static bool hasNoFocusElsewhere(QQuickItem *button);
};
