import QtQuick
import DesignSystem
import TovuKoviUIKit

// The selected value of a picker in large figures. It can be typed over; the picker follows each key.
EditableNumberLabel {
    id: root

    required property RulerScroller ruler
    property real size: 56
    // Stands in the value's place while it is typed, and where it was refused until something else is typed or chosen
    property string typed
    // What can be chosen, once something else was typed
    property string limits
    property bool isTaking: false
    // The value shows at once what was typed in another unit, unless that can't be chosen: "900 kg" for pounds.
    readonly property bool hasUnit: /[a-z]/i.test(typed)
    readonly property bool showsTyped: typed !== "" && !(hasUnit && ruler.isReady)

    function take(input) {
        isTaking = true
        limits = ruler.type(input, !isEditing)
        typed = input
        isTaking = false
    }
    // Something else was chosen.
    function forget() {
        typed = ""
        limits = ""
        ruler.beginTyping()
    }

    editsOnTap: false
    rolls: false
    font: Typography.face("semiBold", size, -size / 28)
    text: showsTyped ? typed : ruler.valueText
    input: typed
    keyboardType: ruler.config.keyboardType
    accessibleName: ruler.Accessible.name
    leavesReturn: ruler.isReady
    onProposed: input => take(input)
    onBeginEditing: {
        ruler.beginTyping()
        if (typed)
            selectAll()
    }
    onEscaped: {
        if (!ruler.isReady)
            take("")
    }
    onIsEditingChanged: {
        if (isEditing || !typed)
            return
        take(typed)
        if (ruler.isReady)
            return forget()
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
        function onIsReadyChanged() {
            if (!root.isTaking && root.ruler.isReady)
                root.forget()
        }
        // By an arrow or the wheel, which went on from what was typed, or by another unit
        function onValueChanged() {
            if (root.isTaking || !root.typed)
                return
            if (root.ruler.isReady)
                return root.forget()
            root.ruler.beginTyping()
            root.take(root.typed)
        }
        function onTypingStarted(text) { text ? root.insert(text) : root.edit() }
        function onPasted() { root.paste() }
    }
}
