import QtQuick
import DesignSystem
import Nomivo.Trends

// The weight as a line, with a word where there is little to see yet, and the way to the first weigh-in.
TrendChart {
    id: root

    signal addWanted()

    Loader {
        active: root.graph.message && !root.graph.isEmpty
        sourceComponent: Item {
            width: root.width
            height: root.height
            // The lines of the chart end at the message.
            Rectangle {
                anchors.centerIn: message
                width: message.paintedWidth + 16
                height: message.paintedHeight + 8
                radius: 6
                color: Theme.background.secondary
            }
            AppText {
                id: message
                width: Math.max(80, root.width * root.graph.messageWidth - 8)
                height: root.height * 0.42 - 16
                text: root.graph.message
                style: "callout"
                color: Theme.text.secondary
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
                wrapMode: Text.Wrap
            }
        }
    }
    Loader {
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.verticalCenter; verticalCenterOffset: -12 }
        width: parent.width - 32
        active: root.graph.isEmpty
        sourceComponent: Column {
            spacing: 12
            AppText {
                width: parent.width
                text: qsTrId("Trends.weight.empty")
                style: "body"
                color: Theme.text.secondary
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            AppButton {
                objectName: "firstWeighIn"
                anchors.horizontalCenter: parent.horizontalCenter
                small: true
                horizontalPadding: 24
                text: qsTrId("Trends.add.accessibilityLabel")
                onClicked: root.addWanted()
            }
        }
    }
}
