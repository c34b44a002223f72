import QtQuick
import DesignSystem
import TovuKoviUIKit

// The selected value of a picker in large figures. It can be typed over; the picker follows each key.
EditableNumberLabel {
    id: root

    required property RulerScroller ruler
    property real size: 56
    property string typed
    // What can be chosen, once something else was typed, and until a value is chosen
    property string limits

    editsOnTap: false
    rolls: false
    font: Typography.face("semiBold", size, -size / 28)
    text: isEditing && typed ? typed : ruler.valueText
    input: typed
    keyboardType: ruler.config.typesHeight ? KeyInputField.HeightPad : KeyInputField.DecimalPad
    accessibleName: ruler.Accessible.name
    leavesReturn: ruler.isReady
    onProposed: input => {
        typed = ""
        const range = ruler.type(input)
        typed = input
        limits = range
    }
    onBeginEditing: {
        typed = ""
        ruler.beginTyping()
    }
    onIsEditingChanged: {
        if (isEditing || !typed)
            return
        const input = typed
        typed = ""
        limits = ruler.finishTyping(input)
        if (!limits)
            return
        ScreenReader.say(told.text)
        goingOn.start()
    }
    AppText {
        id: told
        objectName: "limits"
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.top; bottomMargin: 4 }
        visible: text
        text: root.limits && root.limits + " " + root.ruler.config.unitText
        style: "calloutEmphasized"
        color: Theme.semantic.status.warning
    }
    // By keyboard it goes on: Enter for what was typed must not take what stood there before. A click elsewhere has taken
    // the keyboard by now.
    Later { id: goingOn; onTriggered: if (root.hasKeyboard) root.edit() }
    Connections {
        target: root.ruler
        function onIsReadyChanged() { root.limits = root.ruler.refusal() }
        function onValueChanged() {
            root.limits = root.ruler.refusal() // in the unit of now
            if (!root.typed)
                return
            // An arrow or the wheel went on from what was typed.
            root.typed = ""
            root.ruler.beginTyping()
            root.ruler.type("")
        }
        function onTypingStarted(text) { text ? root.insert(text) : root.edit() }
        function onPasted() { root.paste() }
    }
}
