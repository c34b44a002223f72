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
        implicitWidth: title.implicitWidth + (root.symbol ? 20 + root.spacing : 0)
        implicitHeight: label.height
        Row {
            id: label
            anchors.centerIn: parent
            spacing: root.spacing
            layoutDirection: root.symbolTrails ? Qt.RightToLeft : Qt.LeftToRight
            AppIcon {
                anchors.verticalCenter: parent.verticalCenter
                visible: root.symbol
                name: root.symbol
                size: 20
                color: root.ink
            }
            FittingText {
                id: title
                width: Math.min(implicitWidth, root.availableWidth - (root.symbol ? 20 + root.spacing : 0))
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
