import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A food to leave out, with its picture; crossed out once it is chosen.
AbstractButton {
    id: root

    // Return goes on to the next page; Space chooses.
    KeyboardHints.leavesReturn: checkable // only answers do
    property string picture
    property string symbol
    property bool isSelected: false
    readonly property color ink: isSelected ? Theme.ink.burnedCalories : Theme.text.primary

    implicitWidth: row.width + 28
    implicitHeight: 48
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    checkable: true
    Spoken.checked: isSelected
    scale: down ? 0.97 : 1
    Behavior on scale { EaseMotion { time: 120 } }

    contentItem: Item {
        Row {
            id: row
            anchors.centerIn: parent
            spacing: 6
            Item {
                width: 24
                height: 24
                anchors.verticalCenter: parent.verticalCenter
                Picture { anchors.fill: parent; visible: root.picture && !root.isSelected; name: root.picture }
                AppIcon {
                    anchors.centerIn: parent
                    visible: root.isSelected || root.symbol
                    name: root.isSelected ? "xmark" : root.symbol
                    size: 18
                    color: root.ink
                }
            }
            AppText {
                anchors.verticalCenter: parent.verticalCenter
                text: root.text
                style: "headline"
                color: root.ink
            }
        }
    }
    background: RoundedBox {
        radius: height / 2
        color: root.isSelected ? Qt.tint(Theme.surface.elevatedCardBackground, Qt.alpha(Theme.default.orange, 0.08))
                               : root.hovered ? Qt.tint(Theme.surface.elevatedCardBackground, Theme.surface.hover) : Theme.surface.elevatedCardBackground
        borderWidth: root.isSelected ? 1 : 0
        borderColor: Theme.default.orange
        shadowColor: Theme.surface.shadow
        shadowBlur: 8
        FocusRing { shown: root.visualFocus }
    }
}
