#include "PressEcho.h"

#include "SheetStack.h"

#include <QGuiApplication>
#include <QStyleHints>
#include <algorithm>

namespace {

// Other keys may be meant twice: Escape leaves one sheet after the other.
bool confirms(const QKeyEvent *event)
{
    return event->key() == Qt::Key_Return || event->key() == Qt::Key_Enter || event->key() == Qt::Key_Space;
}

} // namespace

PressEcho::PressEcho(QQuickWindow *window) : QObject(window), m_window(window)
{
    qGuiApp->installEventFilter(this);
}

PressEcho::Press PressEcho::press(QPointerEvent *event) const
{
    Press press{event->timestamp(), 0, event->point(0).scenePosition(), {}, m_pages};
    const QList<QQuickItem *> popups = SheetStack::popups(m_window);
    for (const QQuickItem *item : popups) {
        if (item->parent()->property("modal").toBool()) // others, as a toast, leave the page in use
            press.covers.append(item);
    }
    return press;
}

// Who knows the way presses Return several times in a row, from the food that was found to the journal. Only
// what is asked has to be read first.
PressEcho::Press PressEcho::press(const QKeyEvent *event) const
{
    return {event->timestamp(), event->key(), {}, {}, m_pages};
}

bool PressEcho::isEcho(const Press &now)
{
    const QStyleHints *hints = QGuiApplication::styleHints();
    // Not by QList's own comparison: of empty ones it may hand null to memcmp.
    const bool isNew = now.page != m_last.page || !std::ranges::equal(now.covers, m_last.covers);
    if (isNew && now.key == m_last.key &&
        now.time - m_last.time < quint64(hints->mouseDoubleClickInterval()) &&
        (now.place - m_last.place).manhattanLength() <= 2 * hints->mouseDoubleClickDistance())
        return true;
    m_last = now;
    return false;
}

bool PressEcho::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != m_window)
        return false;
    switch (event->type()) {
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
        m_isIgnoring = isEcho(press(static_cast<QPointerEvent *>(event)));
        return m_isIgnoring;
    case QEvent::MouseButtonDblClick:
    case QEvent::TouchUpdate:
        return m_isIgnoring;
    case QEvent::MouseButtonRelease:
    case QEvent::TouchEnd:
        return std::exchange(m_isIgnoring, false);
    case QEvent::KeyPress:
    case QEvent::KeyRelease: {
        const auto *key = static_cast<QKeyEvent *>(event);
        if (!key->spontaneous()) // it stands for another one
            return false;
        if (!confirms(key)) {
            m_last = {}; // somebody types
            return false;
        }
        if (event->type() == QEvent::KeyPress && !key->isAutoRepeat())
            m_isIgnoring = isEcho(press(key));
        return event->type() == QEvent::KeyPress || key->isAutoRepeat() ? m_isIgnoring
                                                                        : std::exchange(m_isIgnoring, false);
    }
    default:
        return false;
    }
}
