#include "Spoken.h"

Spoken::Spoken(QObject *control) : QObject(control)
{
    QAccessible::installActivationObserver(this);
    connect(this, &Spoken::changed, this, &Spoken::applySoon);
    // A reader keeps the first role that it hears, so it has to be right before anybody can ask.
    if (m_isHeard)
        connect(qmlAttachedPropertiesObject<QQmlComponent>(control), SIGNAL(completed()), this,
                SLOT(apply()));
}

Spoken::~Spoken()
{
    QAccessible::removeActivationObserver(this);
}

QObject *Spoken::accessible(const QQuickItem *item, bool isMade)
{
    static const QMetaObject *type = QMetaType::fromName("QQuickAccessibleAttached*").metaObject();
    static const auto attach = qmlAttachedPropertiesFunction(nullptr, type);
    return qmlAttachedPropertiesObject(const_cast<QQuickItem *>(item), attach, isMade);
}

void Spoken::setName(const QString &name)
{
    if (m_name == name)
        return;
    m_name = name;
    Q_EMIT changed();
}

void Spoken::setChecked(bool checked)
{
    if (m_checked == checked)
        return;
    m_checked = checked;
    Q_EMIT changed();
}

void Spoken::setSelected(bool selected)
{
    if (m_selected == selected)
        return;
    m_selected = selected;
    Q_EMIT changed();
}

void Spoken::accessibilityActiveChanged(bool active)
{
    m_isHeard = active;
    applySoon();
}

void Spoken::applySoon()
{
    // Without a screen reader nobody asks.
    if (!m_isHeard || std::exchange(m_isWaiting, true))
        return;
    QMetaObject::invokeMethod(this, &Spoken::apply, Qt::QueuedConnection);
}

void Spoken::apply()
{
    m_isWaiting = false;
    // A pop-up is heard through the item around its content.
    const auto *content = parent()->property("contentItem").value<QQuickItem *>();
    const auto *control = qobject_cast<QQuickItem *>(parent());
    const QQuickItem *item = control || !content ? control : content->parentItem();
    if (!item)
        return;
    const auto say = [heard = accessible(item)](const char *name, const QVariant &value) {
        heard->setProperty(name, value);
    };
    if (!m_name.isEmpty())
        say("name", m_name);
    if (m_checked) {
        say("checkable", true);
        say("checked", *m_checked);
        if (parent()->property("checkable").toBool())
            parent()->setProperty("checked", *m_checked);
    }
    if (m_selected) {
        say("selectable", true);
        say("selected", *m_selected);
    }
}
