#pragma once

#include <QPointF>
#include <QQuickWindow>

// Takes away the second half of a double click whose first half has opened or closed something over the page:
// it would press what came to lie below the pointer.
class ClickEcho : public QObject
{
    Q_OBJECT
public:
    explicit ClickEcho(QQuickWindow *window);

protected:
    // Of the application: a modal pop-up takes presses before the window's own filters.
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    struct Press
    {
        quint64 time = 0;
        QPointF place;
        QList<QQuickItem *> covers; // what lay over the page
    };

    bool isEcho(QPointerEvent *press);

    QQuickWindow *m_window;
    Press m_last;
    bool m_isIgnoring = false;
};
