import QtQuick
import DesignSystem
import Nomivo.Trends

// The weight as a line, with a word where there is little to see yet.
TrendChart {
    id: root

    beginHint: qsTrId("Trends.weight.empty")
    beginText: qsTrId("Trends.add.accessibilityLabel")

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
}
