import QtQuick
import DesignSystem
import Nomivo.Trends

// How a figure stands to its goal, in a word.
Row {
    id: root

    property trendStatus status
    readonly property color ink: [Theme.text.secondary, Theme.semantic.status.success, Theme.semantic.status.warning][status.tone]

    visible: status.text
    spacing: 4
    Spoken.text: status.text

    AppIcon {
        anchors.verticalCenter: parent.verticalCenter
        name: root.status.symbol
        visible: name
        // There is no "=" on a disc, but two upright lines.
        rotation: name === "equal.circle.fill" ? 90 : 0
        size: 16
        color: root.ink
    }
    AppText {
        anchors.verticalCenter: parent.verticalCenter
        text: root.status.text
        style: "calloutEmphasized"
        color: root.ink
    }
}
