import QtQuick
import DesignSystem
import TovuKoviUIKit

// A number that is edited where it stands. Each key proposes a whole new input; the owner keeps what it accepts
// and passes back the input and the text to show.
Item {
    id: root

    property string text
    property string input
    property bool isDimmed: false
    property int keyboardType: KeyInputField.NumberPad
    property bool takesMinus: false
    property alias leavesReturn: field.leavesReturn
    property bool focusesOnAppear: false
    property alias font: label.font
    // Off where something around takes the clicks and calls edit().
    property bool editsOnTap: true
    // The figures roll when something else than typing changes them.
    property bool rolls: true
    property string accessibleName
    readonly property bool isEditing: field.editing
    readonly property bool hasKeyboard: field.activeFocus

    signal proposed(string input)
    signal beginEditing()
    signal escaped()

    function edit() { field.editing = true }
    function insert(typed: string) { field.editing = true; field.insert(typed) }
    function paste() { field.paste() }
    function selectAll() { field.selectAll() }

    implicitWidth: label.implicitWidth + 2 * padding
    implicitHeight: label.implicitHeight + 12
    baselineOffset: label.y + label.baselineOffset

    property real padding: isEditing || hasKeyboard ? 4 : 0
    Behavior on padding { SpringMotion { response: 0.3; damping: 0.85 } }

    Rectangle {
        anchors.fill: parent
        radius: 12
        color: field.allSelected ? Qt.tint(Theme.brand.brand100, Qt.alpha(Theme.brand.brand500, 0.3))
                                 : root.isEditing ? Theme.brand.brand100 : Theme.solid.label5
        opacity: field.activeFocus || root.isEditing || hover.hovered ? 1 : 0
        Behavior on opacity { NumberAnimation { duration: Motion.reduced ? 0 : 120 } }
        FocusRing { shown: field.activeFocus; gap: 0 }
    }

    RollingNumber {
        id: label
        anchors.centerIn: parent
        text: root.text
        color: root.isDimmed ? Theme.text.quaternary : Theme.text.primary
        duration: root.rolls && !root.isEditing && !Motion.reduced ? 350 : 0
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 120 } }
    }

    KeyInputField {
        id: field
        anchors.fill: parent
        text: root.input
        keyboardType: root.keyboardType
        takesMinus: root.takesMinus
        activeFocusOnTab: root.editsOnTap
        onProposed: input => root.proposed(input)
        onEscaped: root.escaped()
        onEditingChanged: if (editing) root.beginEditing()

        Accessible.role: Accessible.EditableText
        Accessible.name: root.accessibleName || root.text
        Accessible.description: root.text
        Accessible.focusable: true
        Accessible.onPressAction: root.edit()
    }
    HoverHandler { id: hover; cursorShape: Qt.IBeamCursor }
    TapHandler { enabled: root.editsOnTap; onTapped: root.edit() }
    Component.onCompleted: if (focusesOnAppear) edit()
}
