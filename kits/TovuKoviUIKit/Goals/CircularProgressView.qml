import QtQuick
import DesignSystem
import TovuKoviUIKit

// Progress along a soft square. What goes beyond the whole runs a second time, just behind the first.
Item {
    id: root

    property real progress: 0
    property real strokeWidth: 4
    property color strokeColor: TovuKoviUIKitConfig.primaryColor
    property color strokeExtraColor: TovuKoviUIKitConfig.primaryColor
    property color borderStrokeColor: Theme.kit.gray3
    property color roundBackgroundColor: Theme.kit.gray1
    property int duration: 600

    readonly property real extra: Math.max(0, shownProgress - 1)
    readonly property real gap: 0.025
    property real shownProgress: progress
    Behavior on shownProgress { EaseMotion { time: root.duration } }

    implicitWidth: 64
    implicitHeight: 64

    RoundedBox {
        anchors.fill: parent
        anchors.margins: root.width * 0.12
        radius: width * 0.4
        color: "transparent"
        shadowColor: "#1a808088"
        shadowBlur: 12
    }
    PathStroke {
        anchors.fill: parent
        anchors.margins: 6
        shape: PathStroke.SoftSquare
        lineWidth: 0
        fillColor: root.roundBackgroundColor
    }
    PathStroke {
        anchors.fill: parent
        anchors.margins: (root.strokeWidth - 1) / 2
        visible: root.extra === 0
        shape: PathStroke.SoftSquare
        lineWidth: 1
        color: root.borderStrokeColor
    }
    PathStroke {
        anchors.fill: parent
        shape: PathStroke.SoftSquare
        lineWidth: root.strokeWidth
        from: root.extra > 0 ? root.extra + root.gap : 0
        to: Math.min(1, root.shownProgress)
        flatEnds: root.extra > 0
        color: root.strokeColor
    }
    PathStroke {
        anchors.fill: parent
        visible: root.extra > root.gap
        shape: PathStroke.SoftSquare
        lineWidth: root.strokeWidth
        from: root.gap
        to: root.extra
        flatEnds: true
        color: root.strokeExtraColor
    }
}
