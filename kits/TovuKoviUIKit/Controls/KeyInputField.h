#pragma once

#include <QQuickItem>
#include <QtQml/qqmlregistration.h>

// Takes the keys for a number that is edited in place. It draws nothing and never changes its own text: each
// key proposes a whole new input, and the owner decides what becomes of it.
class KeyInputField : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text MEMBER m_text NOTIFY textChanged)
    Q_PROPERTY(KeyboardType keyboardType READ keyboardType WRITE setKeyboardType NOTIFY keyboardTypeChanged)
    Q_PROPERTY(bool takesMinus MEMBER m_takesMinus NOTIFY takesMinusChanged) // a "-" turns the sign
    // Return ends the editing and belongs to the page around at once.
    Q_PROPERTY(bool leavesReturn MEMBER m_leavesReturn NOTIFY leavesReturnChanged)
    Q_PROPERTY(bool allSelected READ isAllSelected NOTIFY allSelectedChanged) // the next key replaces it
    Q_PROPERTY(bool editing READ isEditing WRITE setEditing NOTIFY editingChanged)

public:
    enum KeyboardType { NumberPad, DecimalPad, HeightPad, WeightPad, VolumePad };
    Q_ENUM(KeyboardType)

    explicit KeyInputField(QQuickItem *parent = nullptr);

    KeyboardType keyboardType() const { return m_keyboardType; }
    void setKeyboardType(KeyboardType type);
    bool isAllSelected() const { return m_allSelected; }
    bool isEditing() const { return m_editing; }
    void setEditing(bool editing);

    Q_INVOKABLE void insert(const QString &typed);
    Q_INVOKABLE void paste(); // the number that was copied elsewhere
    Q_INVOKABLE void selectAll();
    QVariant inputMethodQuery(Qt::InputMethodQuery query) const override;

Q_SIGNALS:
    void textChanged();
    void keyboardTypeChanged();
    void takesMinusChanged();
    void leavesReturnChanged();
    void allSelectedChanged();
    void editingChanged();
    void proposed(const QString &input);
    void escaped(); // ends the editing

protected:
    void keyPressEvent(QKeyEvent *event) override;
    void inputMethodEvent(QInputMethodEvent *event) override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void setAllSelected(bool selected);
    void deleteBackward();
    QString accepted(const QString &text, const QString &typed) const;
    QString pasted(const QString &copied) const;

    QString m_text;
    KeyboardType m_keyboardType = NumberPad;
    bool m_takesMinus = false;
    bool m_leavesReturn = false;
    bool m_allSelected = false;
    bool m_editing = false;
};
