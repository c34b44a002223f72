import QtQuick
import Qt5Compat.GraphicalEffects
import DesignSystem

// layer.effect of Masked where a graphics card draws.
OpacityMask {
    id: effect

    readonly property Masked shown: source ? source.sourceItem : null
    readonly property real faded: shown && shown.fade > 0 ? shown.fade / Math.max(1, width) : 0

    maskSource: Item {
        width: effect.width
        height: effect.height
        RoundedBox {
            visible: effect.faded === 0
            width: parent.width
            height: effect.shown?.shownHeight ?? 0
            radius: effect.shown?.upperRadius ?? 0
            bottomLeftRadius: effect.shown?.lowerRadius ?? 0
            bottomRightRadius: bottomLeftRadius
        }
        Rectangle {
            anchors.fill: parent
            visible: effect.faded > 0
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: "transparent" }
                GradientStop { position: Math.min(0.5, effect.faded); color: "black" }
                GradientStop { position: Math.max(0.5, 1 - effect.faded); color: "black" }
                GradientStop { position: 1; color: "transparent" }
            }
        }
    }
}
