import QtQuick
import DesignSystem

// Turns while a food is on its way: a plate whose rim is made of the three macronutrients.
Item {
    id: root

    implicitWidth: 150
    implicitHeight: 150
    Accessible.role: Accessible.Animation
    Accessible.name: qsTrId("Loading")

    Rectangle {
        anchors.centerIn: parent
        width: 74
        height: 74
        radius: 37
        color: Theme.solid.label5
    }
    MacroNutritionRing {
        anchors.centerIn: parent
        width: 104
        height: 104
        lineWidth: 8
        gapFraction: 0.06
        segments: [
            { fraction: 0.5, color: Theme.semantic.protein },
            { fraction: 0.3, color: Theme.semantic.carbs },
            { fraction: 0.2, color: Theme.semantic.fat }
        ]
        RotationAnimator on rotation {
            from: 0
            to: 360
            duration: 1600
            loops: Animation.Infinite
            running: root.visible && !Motion.reduced
            easing.type: Easing.InOutSine
        }
    }
    AppIcon {
        anchors.centerIn: parent
        name: "fork.knife"
        size: 32
        color: Theme.text.tertiary
        SequentialAnimation on scale {
            running: root.visible && !Motion.reduced
            loops: Animation.Infinite
            NumberAnimation { from: 1; to: 1.12; duration: 800; easing.type: Easing.InOutSine }
            NumberAnimation { from: 1.12; to: 1; duration: 800; easing.type: Easing.InOutSine }
        }
    }
}
