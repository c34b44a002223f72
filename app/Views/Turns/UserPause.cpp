/*
 * Watches the input of the whole application and reports a pause once the user has acted in a
 * covered window and then left the input alone for the set length.
 */
#include "UserPause.h"

#include "TovuKoviUIKit/Sheets/SheetStack.h"

#include <QGuiApplication>

UserPause::UserPause(QObject *parent) : QObject(parent)
{
    m_rest.setSingleShot(true);
    connect(&m_rest, &QTimer::timeout, this, [this] { set(true); });
    // Another focus window starts over: the earlier press no longer counts.
    connect(qGuiApp, &QGuiApplication::focusWindowChanged, this, [this] {
        m_hasActed = false;
        m_rest.stop();
        set(false);
    });
    qGuiApp->installEventFilter(this);
}

void UserPause::set(bool isThere)
{
    if (std::exchange(m_isThere, isThere) != isThere)
        Q_EMIT isThereChanged();
}

bool UserPause::eventFilter(QObject *watched, QEvent *event)
{
    switch (event->type()) {
    case QEvent::KeyPress:
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
    case QEvent::MouseMove:
    case QEvent::TouchUpdate:
    case QEvent::Wheel:
        break;
    default:
        return false;
    }
    // Qt Quick passes input on to items, and the filter sees that, too; only the window's own
    // event counts.
    const auto *window = qobject_cast<QQuickWindow *>(watched);
    if (!window)
        return false;
    const bool isPress = event->type() == QEvent::KeyPress || event->type() == QEvent::MouseButtonPress ||
                         event->type() == QEvent::TouchBegin;
    // Once true it stays so until the focus changes, so later moves merely restart the wait.
    m_hasActed = m_hasActed || (isPress && SheetStack::isCovered(window));
    set(false);
    if (m_hasActed)
        m_rest.start(length);
    // The event is only watched and goes on to its receiver.
    return false;
}
