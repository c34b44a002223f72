import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A quiet button in one of five heights: a circle around its symbol, or a capsule as wide as its text.
AbstractButton {
    id: root

    enum Size { Mini, Small, Regular, Large, ExtraLarge }

    property int size: GlassButton.Regular
    property bool round: true
    property string symbol
    property color ink: Theme.text.primary
    property color fill: Theme.surface.neutral100

    readonly property real side: [32, 40, 48, 56, 80][size]

    implicitHeight: side
    implicitWidth: round ? side : row.implicitWidth + side * 0.75
    padding: 0
    focusPolicy: Qt.StrongFocus
    opacity: !enabled ? 0.4 : down ? 0.6 : 1
    Accessible.name: text
    onHoveredChanged: if (round) Hints.follow(root)

    contentItem: Item {
        Row {
            id: row
            anchors.centerIn: parent
            spacing: 6
            AppIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: root.symbol
                name: root.symbol
                size: root.side * 0.5
                color: root.ink
            }
            AppText {
                anchors.verticalCenter: parent.verticalCenter
                visible: !root.round
                text: root.text
                style: "calloutEmphasized"
                color: root.ink
            }
        }
    }
    background: RoundedBox {
        radius: height / 2
        color: root.hovered && root.enabled ? Qt.tint(root.fill, Theme.surface.hover) : root.fill
        borderWidth: Theme.dark ? 1 : 0
        borderColor: Theme.surface.glassRim
        FocusRing { shown: root.visualFocus }
    }
}
