#include "AppLifecycle.h"

#include <QCoreApplication>

AppLifecycle::AppLifecycle()
{
    connect(qApp, &QCoreApplication::aboutToQuit, this, [this] { setActive(false); });
}

void AppLifecycle::start(QWindow *window)
{
    m_window = window;
    m_active = false;
    Q_EMIT didFinishLaunching();
    const auto look = [this] {
        setActive(m_window->visibility() != QWindow::Hidden && m_window->visibility() != QWindow::Minimized);
    };
    connect(window, &QWindow::visibilityChanged, this, look);
    connect(window, &QWindow::activeChanged, this, [this] {
        m_focusComes = QDeadlineTimer();
        if (isInFront())
            Q_EMIT didComeToFront();
    });
    look();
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
        m_focusComes.setRemainingTime(std::chrono::seconds(2));
        Q_EMIT didBecomeActive();
    } else {
        Q_EMIT didEnterBackground();
    }
}
