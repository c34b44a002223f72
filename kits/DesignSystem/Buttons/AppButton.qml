import QtQuick
import DesignSystem

// The filled capsule button. It takes all the width it is offered.
PlainButton {
    id: root

    // "primary", "primaryGreen", "primaryBlue" or "primaryOrange"
    property string variant: "primary"
    property bool small: false
    property string symbol
    // Behind the text in place of before it
    property bool symbolTrails: false
    // A spinner takes the symbol's place
    property bool busy: false
    readonly property real markWidth: symbol || busy ? 20 + spacing : 0
    readonly property color fill: !enabled ? Theme.surface.neutral100
                                  : variant === "primaryBlue" ? Theme.blue.blue900
                                  : variant === "primaryOrange" ? Theme.orange.orange900
                                  : Theme.brand.brand500
    readonly property color ink: enabled ? Theme.text.contrast : Theme.solid.neutral600

    horizontalPadding: small ? 12 : 28
    verticalPadding: small ? 9 : 16
    spacing: 8
    scale: down && enabled ? 0.97 : 1
    onDownChanged: if (down) Haptics.impact()
    Behavior on scale { EaseMotion { time: 120 } }

    contentItem: Item {
        implicitWidth: title.implicitWidth + root.markWidth
        implicitHeight: label.height
        Row {
            id: label
            anchors.centerIn: parent
            spacing: root.spacing
            layoutDirection: root.symbolTrails ? Qt.RightToLeft : Qt.LeftToRight
            AppIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: root.symbol && !root.busy
                name: root.symbol
                size: 20
                color: root.ink
            }
            Spinner {
                anchors.verticalCenter: parent.verticalCenter
                width: 20
                height: 20
                running: root.busy
                color: root.ink
            }
            FittingText {
                id: title
                width: Math.min(implicitWidth, root.availableWidth - root.markWidth)
                text: root.text
                style: "headlineEmphasized"
                color: root.ink
            }
        }
    }
    background: RoundedBox {
        radius: height / 2
        color: root.hovered && root.enabled ? Qt.tint(root.fill, Theme.surface.hover) : root.fill
        borderWidth: root.enabled ? 1 : 0
        borderColor: "#1fffffff"
        FocusRing { shown: root.visualFocus }
    }
}
