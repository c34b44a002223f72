#pragma once

#include <QAccessible>
#include <QQmlEngine>
#include <QQuickItem>

// How a button stands, for a screen reader: Spoken.checked, Spoken.selected. Qt's buttons overwrite what
// Accessible says of them as soon as a screen reader is there; this comes after them. What they are lies in
// their type: a checkable button is a check box, a RadioButton a radio button, a TabButton a tab. A
// pop-up has no place to say what it is called: Spoken.name.
class Spoken : public QObject, QAccessible::ActivationObserver
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("It belongs to a button or a pop-up.")
    QML_ATTACHED(Spoken)
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY changed)
    Q_PROPERTY(bool checked READ isChecked WRITE setChecked NOTIFY changed)
    Q_PROPERTY(bool selected READ isSelected WRITE setSelected NOTIFY changed)
public:
    explicit Spoken(QObject *control);
    ~Spoken() override;
    static Spoken *qmlAttachedProperties(QObject *control) { return new Spoken(control); }
    // What QML knows as an item's Accessible; null for one that has none, unless it's made.
    static QObject *accessible(const QQuickItem *item, bool isMade = true);

    QString name() const { return m_name; }
    void setName(const QString &name);
    bool isChecked() const { return m_checked.value_or(false); }
    void setChecked(bool checked);
    bool isSelected() const { return m_selected.value_or(false); }
    void setSelected(bool selected);

Q_SIGNALS:
    void changed();

private:
    void accessibilityActiveChanged(bool active) override;
    Q_SLOT void applySoon();
    Q_SLOT void apply();

    QString m_name;
    std::optional<bool> m_checked;
    std::optional<bool> m_selected;
    bool m_isHeard = QAccessible::isActive();
    bool m_isWaiting = false;
};
