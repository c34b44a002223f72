import QtQuick
import DesignSystem
import TovuKoviUIKit

// The selected value of a picker in large figures. It can be typed over; the picker follows each key.
EditableNumberLabel {
    id: root

    required property RulerScroller ruler
    property string typed

    editsOnTap: false
    rolls: false
    font: Typography.face("semiBold", 56, -2)
    text: isEditing && typed ? typed : ruler.valueText
    input: typed
    keyboardType: KeyInputField.DecimalPad
    accessibleName: ruler.Accessible.name
    onProposed: input => {
        typed = input
        ruler.type(input)
    }
    onBeginEditing: typed = ""
    onIsEditingChanged: {
        if (!isEditing && typed) {
            ruler.finishTyping(typed)
            typed = ""
        }
    }
    Connections {
        target: root.ruler
        function onTypingStarted(text) { text ? root.insert(text) : root.edit() }
    }
}
