import QtQuick
import DesignSystem
import TovuKoviUIKit

// The selected value of a picker in large figures. It can be typed over; the picker follows each key.
EditableNumberLabel {
    id: root

    required property RulerScroller ruler
    property string typed
    // Said when something else was typed
    property string limits

    editsOnTap: false
    rolls: false
    font: Typography.face("semiBold", 56, -2)
    text: isEditing && typed ? typed : ruler.valueText
    input: typed
    keyboardType: ruler.config.typesHeight ? KeyInputField.HeightPad : KeyInputField.DecimalPad
    accessibleName: ruler.Accessible.name
    onProposed: input => {
        typed = input
        limits = ruler.limits(input, false)
        ruler.type(input)
    }
    onBeginEditing: typed = limits = ""
    onIsEditingChanged: {
        if (!isEditing && typed) {
            limits = ruler.limits(typed, true)
            ruler.finishTyping(typed)
            typed = ""
        }
    }
    AppText {
        objectName: "limits"
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.top; bottomMargin: 4 }
        visible: text
        text: root.limits && root.limits + " " + root.ruler.config.unitText
        style: "calloutEmphasized"
        color: Theme.semantic.status.warning
        Accessible.role: Accessible.Notification
        Accessible.name: text
    }
    Connections {
        target: root.ruler
        function onTypingStarted(text) { text ? root.insert(text) : root.edit() }
    }
}
