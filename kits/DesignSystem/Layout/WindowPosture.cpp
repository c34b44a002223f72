/*
 * Turns the size and visibility of a window into a few flags for layouts. An attached object
 * follows its item from window to window, and look compares the flags on each change, sending one
 * signal for all of them.
 */
#include "WindowPosture.h"

#include <QQuickItem>
#include <QQuickWindow>

WindowPosture::WindowPosture(QObject *parent) : QObject(parent)
{
    if (auto *item = qobject_cast<QQuickItem *>(parent)) {
        connect(item, &QQuickItem::windowChanged, this, &WindowPosture::follow);
        follow(item->window());
    } else if (auto *window = qobject_cast<QQuickWindow *>(parent)) {
        follow(window);
    }
}

WindowPosture *WindowPosture::qmlAttachedProperties(QObject *object)
{
    return new WindowPosture(object);
}

bool WindowPosture::isWide(const QSizeF &window)
{
    // 800 by 600 is wide, 800 by 1200 is not; from 900 on the height doesn't matter.
    return window.width() >= 900 || (window.width() >= 700 && window.width() > window.height());
}

bool WindowPosture::isSmall(const QSizeF &window)
{
    return window.height() <= 568;
}

bool WindowPosture::isMedium(const QSizeF &window)
{
    return !isSmall(window) && window.height() <= 667;
}

bool WindowPosture::isLow(const QSizeF &window)
{
    // A low window is small as well, whereas small and medium exclude each other.
    return window.height() < 480;
}

void WindowPosture::follow(QQuickWindow *window)
{
    if (window == m_window)
        return;
    // The window left behind must not call look any more, as that reads m_window. Without a new
    // window the last flags stay.
    if (m_window)
        disconnect(m_window, nullptr, this, nullptr);
    m_window = window;
    if (!window)
        return;
    connect(window, &QWindow::widthChanged, this, &WindowPosture::look);
    connect(window, &QWindow::heightChanged, this, &WindowPosture::look);
    connect(window, &QWindow::visibilityChanged, this, &WindowPosture::look);
    look();
}

void WindowPosture::look()
{
    const QSizeF size = m_window->size();
    const bool seen =
        m_window->visibility() != QWindow::Hidden && m_window->visibility() != QWindow::Minimized;
    if (isWide(size) == m_wide && isSmall(size) == m_small && isMedium(size) == m_medium &&
        isLow(size) == m_low && seen == m_seen)
        return;
    m_wide = isWide(size);
    m_small = isSmall(size);
    m_medium = isMedium(size);
    m_low = isLow(size);
    m_seen = seen;
    Q_EMIT changed();
}
