/*
 * Turns what happens to one window into signals. Changes of its visibility end in setActive(),
 * which reports only a real change, and isInFront() adds the focus to that.
 */
#include "AppLifecycle.h"

#include <QCoreApplication>
#include <QTimer>

AppLifecycle::AppLifecycle()
{
    connect(qApp, &QCoreApplication::aboutToQuit, this, [this] { setActive(false); });
}

void AppLifecycle::start(QWindow *window)
{
    m_window = window;
    m_active = false;
    // Sent while m_active is still false, so the launch is reported before didBecomeActive().
    Q_EMIT didFinishLaunching();
    connect(window, &QWindow::visibilityChanged, this, [this] {
        // One that is hidden only to be shown again at once was never away.
        if (isSeen())
            setActive(true);
        else
            QTimer::singleShot(0, this, [this] { setActive(isSeen()); });
    });
    connect(window, &QWindow::activeChanged, this, [this] {
        // A timer made like this has already expired: from the first change of focus on, only
        // isActive() counts.
        m_focusComes = QDeadlineTimer();
        if (isInFront())
            Q_EMIT didComeToFront();
    });
    setActive(isSeen());
}

bool AppLifecycle::isSeen() const
{
    return m_window && m_window->visibility() != QWindow::Hidden &&
           m_window->visibility() != QWindow::Minimized;
}

bool AppLifecycle::isInFront() const
{
    return m_active && m_window && (m_window->isActive() || !m_focusComes.hasExpired());
}

void AppLifecycle::setActive(bool active)
{
    if (active == m_active)
        return;
    m_active = active;
    if (active) {
        // Set before the signal, so that isInFront() is already true for its receivers while the
        // focus is on its way.
        m_focusComes.setRemainingTime(std::chrono::seconds(2));
        Q_EMIT didBecomeActive();
    } else {
        Q_EMIT didEnterBackground();
    }
}
