#pragma once

#include <QObject>
#include <QPointer>
#include <QPropertyAnimation>

class QQuickItem;
class QQuickWindow;

// What Qt Quick leaves out about the focus of a window: a click beside a text field ends its editing (and
// still reaches what lies under it), what is reached with the Tab key scrolls into view, and a button in a
// sheet whose click opened something above it doesn't stay lit when the pointer leaves.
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
    void unlight(const QPointF &point);

    QQuickWindow *m_window;
    QPropertyAnimation m_scroll;
    QList<QPointer<QQuickItem>> m_clicked; // the controls below the last click
    bool m_tabPressed = false;
};
