#pragma once

#include "Shared.h"

#include <QDeadlineTimer>
#include <QObject>
#include <QPointer>
#include <QWindow>

// Whether the application is in the foreground. It is, as long as its window is to be seen: minimised, hidden
// or closed to the tray counts as background, losing the focus to another window does not.
class AppLifecycle : public QObject, public Shared<AppLifecycle>
{
    Q_OBJECT
public:
    AppLifecycle();

    // Once everything is set up: reports the launch and follows this window from now on.
    void start(QWindow *window);
    bool isActive() const { return m_active; }
    // More than that: the user looks at it, for the window has the focus.
    bool isInFront() const;

Q_SIGNALS:
    void didFinishLaunching();
    void didBecomeActive();
    void didEnterBackground(); // also when the program ends in the foreground
    void didComeToFront();     // the window has got the focus

private:
    bool isSeen() const;
    void setActive(bool active);

    QPointer<QWindow> m_window;
    QDeadlineTimer m_focusComes; // by then, to a window that was just opened
    bool m_active = false;
};
