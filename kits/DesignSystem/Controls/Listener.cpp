#include "Listener.h"

#include <QGuiApplication>
#include <QPointer>
#include <QQuickItem>
#include <typeinfo>

namespace {

// An item that is deleted loses its parent, and seems to appear if that was hidden. Qt then asks what it is,
// and crashes with a button that is only a QQuickItem any more. Until then all that QML makes has a type of
// its own.
void tell(QAccessibleEvent *event)
{
    const QObject *object = event->object();
    if (object && typeid(*object) == typeid(QQuickItem))
        return;
    QAccessible::installUpdateHandler(nullptr); // Qt tells readers itself where there is none
    QAccessible::updateAccessibility(event);
    QAccessible::installUpdateHandler(tell);
}

} // namespace

Listener::Listener() : QObject(qGuiApp)
{
    QAccessible::installActivationObserver(this);
    QAccessible::installUpdateHandler(tell);
}

Listener::~Listener()
{
    QAccessible::removeActivationObserver(this);
    QAccessible::installUpdateHandler(nullptr);
}

Listener &Listener::shared()
{
    static QPointer<Listener> listener;
    if (!listener)
        listener = new Listener;
    return *listener;
}

void Listener::accessibilityActiveChanged(bool active)
{
    if (active == m_isThere)
        return;
    m_isThere = active;
    Q_EMIT isThereChanged();
}
