/*
 * Turns Return and Enter into Space for the button that has the keyboard, as an event filter on
 * windows. A press is translated only without modifiers other than the keypad's, and a button
 * marked by setAnswered() first offers it to the items around it. The release follows its press:
 * it is translated only if the press was.
 */
#include "ButtonKeys.h"

#include "DesignSystem/Controls/ItemKind.h"
#include "DesignSystem/Controls/KeyboardHints.h"

#include <QCoreApplication>
#include <QKeyEvent>
#include <QQuickItem>
#include <QQuickWindow>

namespace {

constexpr const char *answered = "isAnsweredButton";

bool isTakenAround(const QQuickItem *button, const QKeyEvent *key)
{
    // Goes outwards until an item accepts the key; a popup is the border, so nothing behind it
    // gets the key.
    for (QQuickItem *around = button->parentItem(); around && !ItemKind::popup(around);
         around = around->parentItem()) {
        QKeyEvent event(key->type(), key->key(), key->modifiers(), key->text(), key->isAutoRepeat());
        QCoreApplication::sendEvent(around, &event);
        if (event.isAccepted())
            return true;
    }
    return false;
}

} // namespace

void ButtonKeys::setAnswered(QQuickItem *button, bool isAnswered)
{
    // An invalid QVariant removes the dynamic property again.
    button->setProperty(answered, isAnswered ? QVariant(true) : QVariant());
}

bool ButtonKeys::eventFilter(QObject *watched, QEvent *event)
{
    if (event->type() != QEvent::KeyPress && event->type() != QEvent::KeyRelease)
        return false;
    auto *window = qobject_cast<QQuickWindow *>(watched);
    const auto *key = static_cast<QKeyEvent *>(event);
    if (!window || (key->key() != Qt::Key_Return && key->key() != Qt::Key_Enter))
        return false;
    if (event->type() == QEvent::KeyPress) {
        const QQuickItem *item = window->activeFocusItem();
        if (!item || !ItemKind::isButton(item) || key->modifiers() & ~Qt::KeypadModifier ||
            KeyboardHints::of(item).leavesReturn)
            return false;
        if (item->property(answered).toBool() && isTakenAround(item, key))
            return true;
        m_pressing = true;
    } else if (!std::exchange(m_pressing, false)) {
        // The press was not turned into Space, so its release passes unchanged.
        return false;
    }
    QKeyEvent space(event->type(), Qt::Key_Space, Qt::NoModifier, QStringLiteral(" "), key->isAutoRepeat());
    // Comes through this filter again and passes, as its key is Space.
    QCoreApplication::sendEvent(window, &space);
    return true;
}
