import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A kind of workout in the list.
AbstractButton {
    id: root

    required property int index
    required property string type
    required property string name
    required property string symbol
    required property bool endsSection
    readonly property bool isHighlighted: down || hovered

    objectName: type
    implicitHeight: Math.max(56, label.height + 16)
    leftPadding: 16
    rightPadding: 16
    text: name
    focusPolicy: Qt.NoFocus
    Accessible.name: text

    contentItem: Item {
        Rectangle {
            id: disc
            anchors.verticalCenter: parent.verticalCenter
            width: 36
            height: 36
            radius: 18
            color: Theme.solid.label5
            AppIcon {
                anchors.centerIn: parent
                name: root.symbol
                size: 22
                color: Theme.kit.gray9
            }
        }
        AppText {
            id: label
            anchors { left: disc.right; leftMargin: 12; right: chevron.left; rightMargin: 12; verticalCenter: parent.verticalCenter }
            text: root.name
            style: "bodyLargeEmphasized"
            color: Theme.kit.gray9
            wrapMode: Text.Wrap
        }
        AppIcon {
            id: chevron
            anchors { right: parent.right; rightMargin: root.isHighlighted ? -6 : 0; verticalCenter: parent.verticalCenter }
            name: "chevron.right"
            size: 20
            color: Theme.text.quaternary
            Behavior on anchors.rightMargin { NumberAnimation { duration: Motion.reduced ? 0 : 200 } }
        }
    }
    background: Item {
        Item {
            readonly property real radius: 12
            anchors { fill: parent; leftMargin: 8; rightMargin: 8 }
            Rectangle {
                anchors.fill: parent
                radius: parent.radius
                color: Theme.kit.gray2
                opacity: root.isHighlighted ? 0.5 : 0
                Behavior on opacity { NumberAnimation { duration: Motion.reduced ? 0 : 200 } }
            }
            FocusRing { shown: root.ListView.isCurrentItem && root.ListView.view.activeFocus; gap: -2 }
        }
        Hairline {
            anchors { left: parent.left; leftMargin: 64; right: parent.right; rightMargin: 16; bottom: parent.bottom }
            visible: !root.endsSection
            color: Theme.border.separator
        }
    }
}
