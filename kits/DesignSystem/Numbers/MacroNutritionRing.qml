import QtQuick
import DesignSystem

// The shares of the nutrients as arcs around whatever stands inside. The first arc begins at the top.
// Shares are drawn as they are: the owner sees to it that they make up one.
Item {
    id: root

    // Each { fraction, color }
    property var segments: []
    property real gapFraction: 0.04
    property real lineWidth: 10
    // A disc under the ring
    property bool showBackground: false
    default property alias label: middle.data

    readonly property var arcs: {
        const room = 1 - gapFraction * segments.length
        let start = gapFraction / 2
        return segments.map(segment => {
            const from = start
            const to = from + room * Math.max(0, segment.fraction)
            start = to + gapFraction
            return { from: from, to: to, color: segment.color }
        })
    }

    implicitWidth: 120
    implicitHeight: 120

    RoundedBox {
        anchors.fill: parent
        visible: root.showBackground
        radius: width / 2
        color: Theme.dark ? "#3A3939" : Theme.surface.neutral100
        shadowColor: "#1a000000"
        shadowBlur: 8
        shadowY: 2
    }
    Repeater {
        model: root.segments.length
        Ring {
            required property int index
            readonly property var arc: root.arcs[index] ?? { from: 0, to: 0, color: "transparent" }
            anchors.fill: parent
            anchors.margins: 0.5
            lineWidth: root.lineWidth
            from: arc.from
            to: arc.to
            color: arc.color
            Behavior on from { SpringMotion { response: 0.4 } }
            Behavior on to { SpringMotion { response: 0.4 } }
        }
    }
    Item {
        id: middle
        anchors.centerIn: parent
        width: childrenRect.width
        height: childrenRect.height
    }
}
