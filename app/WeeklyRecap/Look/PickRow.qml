import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// Something for next week that one can take along.
PlainButton {
    id: root

    property string detail
    property bool picked: false
    // Else it is a card to read.
    property bool canPick: true
    property string symbol
    property color symbolColor: Theme.brand.brand500
    property color accent: Theme.brand.brand500
    property color fill: Theme.background.secondary

    Layout.fillWidth: true
    enabled: canPick
    hoverEnabled: canPick
    checkable: canPick
    Accessible.ignored: !canPick // its texts are heard
    padding: 14
    topPadding: 12
    bottomPadding: 12
    scale: down ? 0.98 : 1
    Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }
    Spoken.checked: picked
    Accessible.description: detail

    contentItem: RowLayout {
        spacing: 12
        CheckCircle {
            Layout.alignment: Qt.AlignTop
            Layout.topMargin: 1
            visible: root.canPick
            on: root.picked
        }
        ColumnLayout {
            spacing: 3
            RecapText { text: root.text; face: "semiBold"; horizontalAlignment: Text.AlignLeft }
            RecapText {
                text: root.detail
                face: "regular"
                size: 13
                color: Theme.text.tertiary
                horizontalAlignment: Text.AlignLeft
            }
        }
        AppIcon {
            Layout.alignment: Qt.AlignTop
            Layout.topMargin: 3
            visible: root.symbol
            name: root.symbol
            size: 16
            color: root.symbolColor
        }
    }
    background: RoundedBox {
        radius: 18
        color: root.hovered ? Qt.tint(root.fill, Theme.surface.hover) : root.fill
        borderWidth: root.picked ? 1.5 : 1
        borderColor: root.picked ? Qt.alpha(root.accent, 0.6) : Theme.surface.glassRim
        FocusRing { shown: root.visualFocus; radius: 20 }
    }
}
