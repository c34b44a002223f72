import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// The field of a search, as a bar carries it: NavPage { titleView: SearchField { … } }
TextField {
    id: root
    objectName: "searchField"

    // What a screen reader calls it, when the placeholder isn't enough.
    property string name: placeholderText

    implicitHeight: 40
    leftPadding: 40
    rightPadding: clear.visible ? 40 : 16
    verticalAlignment: TextInput.AlignVCenter
    font: Typography.face("medium", 16 + Theme.textGrowth)
    color: Theme.kit.gray9
    placeholderTextColor: Theme.kit.gray7
    selectionColor: Theme.brand.brand500
    selectedTextColor: Theme.text.contrast
    selectByMouse: true
    inputMethodHints: Qt.ImhNoPredictiveText
    Accessible.role: Accessible.EditableText
    Accessible.searchEdit: true
    Accessible.name: name
    // Escape empties the field first; a second one goes on to the sheet.
    Keys.onEscapePressed: event => {
        event.accepted = text.length > 0
        clear.clicked()
    }

    background: Rectangle {
        radius: 16
        color: Theme.kit["dark-8"]
        border.width: root.activeFocus ? 2 : 0
        border.color: Theme.brand.brand500
    }
    TextMenu { }
    AppIcon {
        x: 12
        anchors.verticalCenter: parent.verticalCenter
        name: "Common/search-ico"
        size: 20
        color: Theme.kit.gray7
    }
    IconButton {
        id: clear
        objectName: "clear"
        anchors { right: parent.right; rightMargin: 6; verticalCenter: parent.verticalCenter }
        visible: root.text.length > 0
        focusPolicy: Qt.TabFocus
        diameter: 28
        symbolSize: 16
        fill: "transparent"
        symbol: "xmark"
        text: qsTrId("common_action_clear")
        // What is typed here goes into the field, and the keyboard with it: Return would clear it.
        Keys.onPressed: event => {
            if (event.text > " ")
                root.forceActiveFocus()
        }
        onClicked: {
            root.clear()
            root.forceActiveFocus()
        }
    }
}
