import QtQuick
import DesignSystem
import TovuKoviUIKit

// The selected value of a picker in large figures. It can be typed over; the picker follows each key.
EditableNumberLabel {
    id: root

    required property RulerScroller ruler
    property string typed
    // What can be chosen, once something else was typed
    property string limits

    editsOnTap: false
    rolls: false
    font: Typography.face("semiBold", 56, -2)
    text: isEditing && typed ? typed : ruler.valueText
    input: typed
    keyboardType: ruler.config.typesHeight ? KeyInputField.HeightPad : KeyInputField.DecimalPad
    accessibleName: ruler.Accessible.name
    leavesReturn: ruler.isReady
    onProposed: input => {
        typed = input
        limits = ruler.type(input)
    }
    onBeginEditing: {
        typed = ""
        ruler.beginTyping()
    }
    onIsEditingChanged: {
        if (isEditing || !typed)
            return
        limits = ruler.finishTyping(typed)
        typed = ""
        if (!limits)
            return
        ScreenReader.say(told.text)
        // By keyboard it goes on: Enter for what was typed must not take what stood there before.
        if (hasKeyboard)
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
    Later { id: goingOn; onTriggered: root.edit() }
    Connections {
        target: root.ruler
        function onTypingStarted(text) { text ? root.insert(text) : root.edit() }
    }
}
