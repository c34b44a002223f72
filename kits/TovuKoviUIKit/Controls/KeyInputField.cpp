/*
 * Turns key presses, input method commits and pasted text into proposals for a whole new number.
 * Typed text goes through insert and accepted, deletions through deleteBackward, and what passes
 * leaves by the proposed signal. Editing and active focus are tied together: setEditing takes the
 * focus, and itemChange starts or ends the editing when the focus moves. A selection covers the
 * whole text or nothing, and falls with the next proposal or change of the text.
 */
#include "KeyInputField.h"

#include "NumberInput.h"
#include "WindowFocus.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QQuickWindow>
#include <QTextBoundaryFinder>

KeyInputField::KeyInputField(QQuickItem *parent) : QQuickItem(parent)
{
    setFlag(ItemAcceptsInputMethod);
    setActiveFocusOnTab(true);
    connect(this, &KeyInputField::textChanged, this, [this] { setAllSelected(false); });
    // The same text again is no change, but what follows is added to it.
    connect(this, &KeyInputField::proposed, this, [this] { setAllSelected(false); });
}

void KeyInputField::setKeyboardType(KeyboardType type)
{
    if (type == m_keyboardType)
        return;
    m_keyboardType = type;
    updateInputMethod(Qt::ImHints);
    Q_EMIT keyboardTypeChanged();
}

void KeyInputField::setEditing(bool editing)
{
    if (editing == m_editing)
        return;
    // Set before the focus is taken, because that comes back here through itemChange and must find
    // nothing left to do. Ending the editing does not give up the focus, so the next digit can
    // start it again.
    m_editing = editing;
    setAllSelected(false);
    if (editing)
        forceActiveFocus(Qt::OtherFocusReason);
    updateInputMethod();
    if (editing && hasActiveFocus())
        QGuiApplication::inputMethod()->show();
    Q_EMIT editingChanged();
}

void KeyInputField::selectAll()
{
    // Starting to edit clears the selection, so this has to come first.
    setEditing(true);
    setAllSelected(true);
}

void KeyInputField::setAllSelected(bool selected)
{
    if (std::exchange(m_allSelected, selected) != selected)
        Q_EMIT allSelectedChanged();
}

void KeyInputField::insert(const QString &typed)
{
    // With everything selected the key starts from an empty text. A minus turns "12" into "-12"
    // and back.
    const QString text = m_allSelected ? QString() : m_text;
    if (m_takesMinus && typed == QLatin1StringView("-"))
        return Q_EMIT proposed(text.startsWith(u'-') ? text.mid(1) : u'-' + text);
    const QString added = accepted(text, typed);
    if (!added.isEmpty())
        Q_EMIT proposed(text + added);
}

QString KeyInputField::accepted(const QString &text, const QString &typed) const
{
    // The sign is left out of the check: for "-12" and a typed "5", "12" is what the 5 is added
    // to.
    const QString number = text.mid(text.startsWith(u'-'));
    switch (m_keyboardType) {
    case HeightPad:
        return NumberInput::acceptedHeight(number, typed);
    case WeightPad:
        return NumberInput::accepted(number, typed, NumberInput::Quantity::Weight);
    case VolumePad:
        return NumberInput::accepted(number, typed, NumberInput::Quantity::Volume);
    default:
        return NumberInput::accepted(number, typed, m_keyboardType == DecimalPad);
    }
}

QString KeyInputField::pasted(const QString &copied) const
{
    switch (m_keyboardType) {
    case HeightPad:
        return NumberInput::pastedHeight(copied);
    case WeightPad:
        return NumberInput::pasted(copied, NumberInput::Quantity::Weight);
    case VolumePad:
        return NumberInput::pasted(copied, NumberInput::Quantity::Volume);
    default:
        return NumberInput::pasted(copied, m_keyboardType == DecimalPad);
    }
}

void KeyInputField::paste()
{
    // Replaces the whole text, selected or not. When no number is found, the field stays as it
    // was.
    const QString number = pasted(QGuiApplication::clipboard()->text().trimmed());
    if (number.isEmpty())
        return;
    setEditing(true);
    Q_EMIT proposed(number);
}

void KeyInputField::deleteBackward()
{
    if (m_text.isEmpty())
        return;
    // A number with a unit is shown in another one. Without it, it would suddenly be another weight.
    if (m_allSelected || m_text.contains(u' '))
        return Q_EMIT proposed({});
    // A grapheme can take several code units, which have to fall together.
    QTextBoundaryFinder finder(QTextBoundaryFinder::Grapheme, m_text);
    finder.toEnd();
    Q_EMIT proposed(m_text.left(finder.toPreviousBoundary()));
}

void KeyInputField::keyPressEvent(QKeyEvent *event)
{
    if (event->matches(QKeySequence::Paste))
        return paste();
    if (event->matches(QKeySequence::SelectAll))
        return selectAll();
    switch (event->key()) {
    case Qt::Key_Escape:
        // Sent before the editing ends, so a handler still finds the field in it.
        if (m_editing)
            Q_EMIT escaped();
        [[fallthrough]];
    case Qt::Key_Return:
    case Qt::Key_Enter:
        // Once it is over, these keys belong to the sheet around.
        if (!m_editing || (m_leavesReturn && event->key() != Qt::Key_Escape))
            event->ignore();
        return setEditing(false);
    case Qt::Key_Backspace:
        setEditing(true);
        return deleteBackward();
    default:
        break;
    }
    // Keys without printable text, such as Tab and the arrows, and shortcuts go on to the items
    // around and do not start the editing.
    if (event->text().isEmpty() || !event->text().front().isPrint() ||
        event->modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier))
        return event->ignore();
    setEditing(true);
    insert(event->text());
}

void KeyInputField::inputMethodEvent(QInputMethodEvent *event)
{
    // An input method can delete by a replacement without new text; one grapheme goes, whatever
    // the length.
    if (event->commitString().isEmpty() && event->replacementLength() > 0)
        deleteBackward();
    else
        insert(event->commitString());
}

QVariant KeyInputField::inputMethodQuery(Qt::InputMethodQuery query) const
{
    switch (query) {
    case Qt::ImEnabled:
        return m_editing;
    case Qt::ImHints:
        return int((m_keyboardType == NumberPad ? Qt::ImhDigitsOnly : Qt::ImhFormattedNumbersOnly) |
                   Qt::ImhNoPredictiveText);
    case Qt::ImSurroundingText:
        return m_text;
    // Typed text is added at the end, so the cursor is reported there.
    case Qt::ImCursorPosition:
    case Qt::ImAnchorPosition:
        return m_text.size();
    default:
        return QQuickItem::inputMethodQuery(query);
    }
}

void KeyInputField::itemChange(ItemChange change, const ItemChangeData &data)
{
    QQuickItem::itemChange(change, data);
    if (change == ItemSceneChange && data.window)
        WindowFocus::installOn(data.window);
    // Another window in front does not end the editing.
    if (change == ItemActiveFocusHasChanged &&
        (data.boolValue || !hasFocus() || !window() || window()->isActive()))
        setEditing(data.boolValue);
}
