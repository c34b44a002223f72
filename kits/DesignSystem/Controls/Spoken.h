#pragma once

#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>

// What an item says to a screen reader. Nothing is made of it before one is there.
//
// Every AppText says itself. An item that holds several texts says them as one sentence, Spoken.text; its
// parts are silent then, as those of a control are. A page without a name is called after its first heading.
//
// A button says how it stands: Spoken.checked, or Spoken.selected for a tab; of others readers don't tell.
// Qt's buttons overwrite what Accessible says of them as soon as a screen reader is there; this comes after
// them. What they are lies in their type: a checkable button is a check box, a RadioButton a radio button, a
// TabButton a tab.
//
// Pages to look through and pop-ups are called Spoken.name. A page doesn't repeat the name of its sheet.
class Spoken : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("It belongs to an item or a pop-up.")
    QML_ATTACHED(Spoken)
    Q_PROPERTY(QString text READ text WRITE setText NOTIFY changed)
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY changed)
    Q_PROPERTY(bool checked READ isChecked WRITE setChecked NOTIFY changed)
    Q_PROPERTY(bool selected READ isSelected WRITE setSelected NOTIFY changed)
public:
    explicit Spoken(QObject *owner);
    static Spoken *qmlAttachedProperties(QObject *owner) { return new Spoken(owner); }

    QString text() const { return m_text.value_or(QString()); }
    void setText(const QString &text);
    QString name() const { return m_name; }
    void setName(const QString &name);
    bool isChecked() const { return m_checked.value_or(false); }
    void setChecked(bool checked);
    bool isSelected() const { return m_selected.value_or(false); }
    void setSelected(bool selected);

Q_SIGNALS:
    void changed();

private:
    Q_SLOT void applySoon();
    Q_SLOT void apply();
    void sayText(QQuickItem *item);
    void namePage(const QQuickItem *heading, const QString &name);

    std::optional<QString> m_text;
    QString m_name;
    std::optional<bool> m_checked;
    std::optional<bool> m_selected;
    QPointer<QObject> m_namedPage;
    bool m_saysText = false;
    bool m_isWaiting = false;
};
