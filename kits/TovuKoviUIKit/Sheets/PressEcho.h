#pragma once

#include <QKeyEvent>
#include <QPointF>
#include <QQuickWindow>

// Takes away the second half of a double click whose first half has opened, closed or asked something, and of
// a key that is pressed twice where the first half has asked: it would answer what nobody has seen yet.
class PressEcho : public QObject
{
    Q_OBJECT
public:
    explicit PressEcho(QQuickWindow *window);

    // The page itself shows something new.
    void renew() { ++m_pages; }

protected:
    // Of the application: a modal pop-up takes presses before the window's own filters.
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    struct Press
    {
        quint64 time = 0;
        int key = 0; // none of the mouse
        QPointF place;
        QList<const QQuickItem *> covers; // what lay over the page
        int page = 0;
    };

    Press press(QPointerEvent *event) const;
    Press press(const QKeyEvent *event) const;
    bool isEcho(const Press &now);

    QQuickWindow *m_window;
    Press m_last;
    int m_pages = 0;
    bool m_isIgnoring = false;
};
