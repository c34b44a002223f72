#pragma once

#include <QObject>
#include <QPointer>
#include <QRectF>
#include <QTimer>

class QKeyEvent;
class QQuickItem;
class QQuickWindow;

// What Qt Quick leaves out about the focus of a window.
// - By keyboard: where it is can always be seen and scrolls into view, when a control goes it passes to the
//   next, Tab reads lists and pages in order, a line of text that it comes to is selected, keys that nothing
//   wants scroll the page, and shortcuts that nothing wants type no digit.
// - By mouse: a click beside a text field ends its editing (and still reaches what lies under it), and a
//   button in a sheet whose click opened something above it doesn't stay lit when the pointer leaves.
// - By finger: what WindowTouch does.
class WindowFocus : public QObject
{
    Q_OBJECT
public:
    static void installOn(QQuickWindow *window);

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    explicit WindowFocus(QQuickWindow *window);
    bool pressKey(QKeyEvent *event);
    bool turnPage(QKeyEvent *event);
    // What comes after the control that had the keyboard and is gone, as a row that was deleted.
    QQuickItem *afterLost() const;
    void release(const QPointF &point);
    void unlight(const QPointF &point);

    QQuickWindow *m_window;
    QList<QPointer<QQuickItem>> m_clicked; // the controls below the last click
    struct Around
    {
        QPointer<QQuickItem> item;
        QRectF place; // of the control in it
    };
    QList<Around> m_trail; // the last control of the keyboard, and all around it
    QTimer m_losing;
    bool m_keyMoves = false;     // by the key that is being pressed
    bool m_isByKeyboard = false; // since the last click
};
