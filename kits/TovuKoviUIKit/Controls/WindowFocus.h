#pragma once

#include <QObject>
#include <QPointer>

class QKeyEvent;
class QQuickItem;
class QQuickWindow;

// What Qt Quick leaves out about the focus of a window.
// - By keyboard: where it is can always be seen and scrolls into view, Tab reads lists and pages in order, a
//   line of text that it comes to is selected, and keys that nothing wants scroll the page.
// - By mouse: a click beside a text field ends its editing (and still reaches what lies under it), and a
// button
//   in a sheet whose click opened something above it doesn't stay lit when the pointer leaves.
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
    // What is left around the control that had the keyboard and is gone, as a row that was deleted.
    QQuickItem *aroundLost() const;
    void release(const QPointF &point);
    void unlight(const QPointF &point);

    QQuickWindow *m_window;
    QList<QPointer<QQuickItem>> m_clicked; // the controls below the last click
    QList<QPointer<QQuickItem>> m_trail;   // the last control of the keyboard, and all around it
    bool m_keyMoves = false;               // by the key that is being pressed
    bool m_isByKeyboard = false;           // since the last click
};
