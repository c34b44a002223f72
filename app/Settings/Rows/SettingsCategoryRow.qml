import QtQuick
import QtQuick.Templates as T
import DesignSystem
import Nomivo.Settings

// One of the categories beside which its page stands open.
T.RadioButton {
    id: root

    property bool isChosen: false

    width: parent ? parent.width : 0
    implicitHeight: label.implicitHeight
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    Spoken.checked: isChosen

    contentItem: SettingsRowLabel {
        id: label
        title: root.text
        hasLine: false
    }
    background: Item {
        Rectangle {
            anchors { fill: parent; margins: 4 }
            radius: 12
            color: Theme.solid.label5
            opacity: root.down || root.isChosen ? 1 : root.hovered ? 0.5 : 0
        }
        FocusRing { anchors.margins: 4; shown: root.visualFocus; radius: 12 }
    }
}
