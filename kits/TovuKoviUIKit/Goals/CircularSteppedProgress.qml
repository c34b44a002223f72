import QtQuick
import DesignSystem

// Steps done of all steps as dashes of a ring that is open at its foot.
Item {
    id: root

    property int step: 0
    property int stepsCount: 0
    property string symbol

    readonly property real covered: 0.84
    readonly property real lineWidth: Math.min(width, height) * 0.06
    readonly property real share: stepsCount > 0 ? Math.PI * (width - lineWidth) * covered / stepsCount : 0
    // The last dash is followed by a gap that isn't seen; half of it to each side keeps the opening in the middle.
    readonly property real shift: stepsCount > 0 ? 360 * covered / stepsCount / 8 : 0

    implicitWidth: 72
    implicitHeight: 72

    component Dashes: PathStroke {
        anchors.fill: parent
        shape: PathStroke.Circle
        rotation: 180 + root.shift
        lineWidth: root.lineWidth
        flatEnds: true
        from: (1 - root.covered) / 2
        dash: root.share * 0.75
        space: root.share * 0.25
    }

    Dashes {
        to: 1 - from
        color: Qt.alpha(Theme.semantic.goal, 0.2)
    }
    Dashes {
        to: from + (root.stepsCount > 0 ? root.covered * Math.min(root.step / root.stepsCount, 1) : 0)
        color: Theme.semantic.goal
    }
    AppIcon {
        anchors.centerIn: parent
        visible: root.symbol
        name: root.symbol
        size: root.width * 0.5
        color: Theme.ink.goal
    }
}
