import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    spacing: 24

    AppButton {
        width: parent.width
        text: stack.appearing ? "Send away" : "Bring back"
        onClicked: stack.appearing = !stack.appearing
    }
    StagedStack {
        id: stack
        width: parent.width
        spacing: 12
        Repeater {
            model: ["Lose weight", "Keep my weight", "Gain weight", "Build muscle", "I don't know yet"]
            Rectangle {
                required property string modelData
                width: parent.width
                height: 56
                radius: 16
                color: Theme.surface.cardBackground
                AppText { anchors.centerIn: parent; text: parent.modelData; style: "headline" }
            }
        }
    }
}
