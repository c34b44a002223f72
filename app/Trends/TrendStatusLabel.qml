import QtQuick
import DesignSystem
import Nomivo.Trends

// How a figure stands to its goal, in a word.
Row {
    id: root

    property trendStatus status
    // Beyond that the word goes on in another line
    property real room: Infinity
    readonly property real wordX: word.x
    readonly property color ink: [Theme.text.secondary, Theme.semantic.status.success, Theme.semantic.status.warning][status.tone]

    visible: status.text
    spacing: 4
    Spoken.text: status.text

    AppIcon {
        y: (Theme.textGrowth + 20 - height) / 2 // beside the first line
        name: root.status.symbol
        visible: name
        // There is no "=" on a disc, but two upright lines.
        rotation: name === "equal.circle.fill" ? 90 : 0
        size: 16
        color: root.ink
    }
    TextMetrics { id: line; font: word.font; text: word.text }
    AppText {
        id: word
        readonly property real most: Math.min(Math.ceil(line.advanceWidth) + 1, root.room - x)
        width: most - Typography.spareWidth(text, font, most, 2)
        rightPadding: 0
        wrapMode: Text.Wrap
        text: root.status.text
        style: "calloutEmphasized"
        color: root.ink
    }
}
