import QtQuick
import DesignSystem
import Exhibits

// The messages of its view model as bubbles at the lower edge.
Item {
    id: root

    required property EventConsoleManager viewModel

    Column {
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        spacing: 5
        Repeater {
            model: root.viewModel
            Rectangle {
                id: bubble
                required property string message
                required color
                anchors.horizontalCenter: parent.horizontalCenter
                width: label.width + 32
                height: label.height + 16
                radius: 12
                AppText {
                    id: label
                    anchors.centerIn: parent
                    width: Math.min(implicitWidth, root.width - 32)
                    rightPadding: 0
                    text: bubble.message
                    style: "callout"
                    color: "white"
                    wrapMode: Text.Wrap
                }
            }
        }
    }
}
