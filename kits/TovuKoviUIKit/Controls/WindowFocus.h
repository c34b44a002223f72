#pragma once

#include <QObject>
#include <QPropertyAnimation>

class QQuickItem;
class QQuickWindow;

// What Qt Quick leaves out about the focus of a window: a click beside a text field ends its editing (and
// still reaches what lies under it), and what is reached with the Tab key scrolls into view.
class WindowFocus : public QObject
{
    Q_OBJECT
public:
    static void installOn(QQuickWindow *window);

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    explicit WindowFocus(QQuickWindow *window);
    void release(const QPointF &point);
    void reveal(const QQuickItem *item);

    QQuickWindow *m_window;
    QPropertyAnimation m_scroll;
    bool m_tabPressed = false;
};
