/*
 * Filters the events of the whole application, but acts only on those sent to its window. It
 * swallows a press that follows the one before closely in time and place when the modal pop-ups
 * over the page have changed in between. The verdict on a press also holds for its moves and its
 * release, so that no item gets half a gesture.
 */
#include "ClickEcho.h"

#include "SheetStack.h"

#include <QGuiApplication>
#include <QStyleHints>
#include <algorithm>

ClickEcho::ClickEcho(QQuickWindow *window) : QObject(window), m_window(window)
{
    qGuiApp->installEventFilter(this);
}

bool ClickEcho::isEcho(QPointerEvent *press)
{
    const QEventPoint &point = press->point(0);
    Press now{press->timestamp(), point.scenePosition(), SheetStack::popups(m_window)};
    // Others, as a toast, leave the page in use.
    now.covers.removeIf([](const QQuickItem *item) { return !item->parent()->property("modal").toBool(); });
    // Replaced on each press, also a swallowed one: a third quick press is compared with the
    // second and goes through if the pop-ups stayed the same.
    const Press before = std::exchange(m_last, now);
    const QStyleHints *hints = QGuiApplication::styleHints();
    // Not by QList's own comparison: of empty ones it may hand null to memcmp.
    return !std::ranges::equal(now.covers, before.covers) &&
           now.time - before.time < quint64(hints->mouseDoubleClickInterval()) &&
           (now.place - before.place).manhattanLength() <= 2 * hints->mouseDoubleClickDistance();
}

bool ClickEcho::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != m_window)
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
        m_isIgnoring = isEcho(static_cast<QPointerEvent *>(event));
        return m_isIgnoring;
    case QEvent::MouseButtonDblClick:
    case QEvent::TouchUpdate:
        return m_isIgnoring;
    case QEvent::MouseButtonRelease:
    case QEvent::TouchEnd:
        return std::exchange(m_isIgnoring, false);
    default:
        return false;
    }
}
