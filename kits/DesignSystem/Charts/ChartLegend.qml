import QtQuick
import DesignSystem

// What the colours of a chart mean: [{ text: …, color: … }]
Flow {
    id: root

    property var entries: []

    spacing: 12
    Accessible.ignored: true

    Repeater {
        model: root.entries
        Row {
            required property var modelData
            spacing: 4
            Rectangle {
                anchors.verticalCenter: parent.verticalCenter
                width: 8
                height: 8
                radius: 4
                color: modelData.color
            }
            AppText {
                text: modelData.text
                style: "subheadline"
                color: Theme.text.secondary
                Accessible.ignored: true
            }
        }
    }
}
