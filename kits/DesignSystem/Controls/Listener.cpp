#include "Listener.h"

#include <QGuiApplication>
#include <QPointer>

Listener::Listener() : QObject(qGuiApp)
{
    QAccessible::installActivationObserver(this);
}

Listener::~Listener()
{
    QAccessible::removeActivationObserver(this);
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
