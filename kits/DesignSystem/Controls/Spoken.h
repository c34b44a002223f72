#pragma once

#include <QAccessible>
#include <QQmlEngine>
#include <QQuickItem>

// What a button is and how it stands, for a screen reader: Spoken.role, Spoken.checked, Spoken.selected. Qt's
// buttons overwrite what Accessible says of them as soon as a screen reader is there; this comes after them.
// A pop-up has no place to say what it is called: Spoken.name.
class Spoken : public QObject, QAccessible::ActivationObserver
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("It belongs to a button or a pop-up.")
    QML_ATTACHED(Spoken)
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY changed)
    // Of Accessible, where the button's type doesn't say it: an answer that is one of several.
    Q_PROPERTY(int role READ role WRITE setRole NOTIFY changed)
    Q_PROPERTY(bool checked READ isChecked WRITE setChecked NOTIFY changed)
    Q_PROPERTY(bool selected READ isSelected WRITE setSelected NOTIFY changed)
public:
    explicit Spoken(QObject *control);
    ~Spoken() override;
    static Spoken *qmlAttachedProperties(QObject *control) { return new Spoken(control); }

    QString name() const { return m_name; }
    void setName(const QString &name);
    int role() const { return m_role; }
    void setRole(int role);
    bool isChecked() const { return m_checked.value_or(false); }
    void setChecked(bool checked);
    bool isSelected() const { return m_selected.value_or(false); }
    void setSelected(bool selected);

Q_SIGNALS:
    void changed();

private:
    void accessibilityActiveChanged(bool active) override;
    void applySoon();
    Q_SLOT void apply();

    QString m_name;
    int m_role = QAccessible::NoRole;
    std::optional<bool> m_checked;
    std::optional<bool> m_selected;
    bool m_isHeard = QAccessible::isActive();
    bool m_isWaiting = false;
};
