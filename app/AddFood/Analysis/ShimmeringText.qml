import QtQuick
import DesignSystem

// A text in the middle of its place, over which a light runs from corner to corner. Without a graphics card the whole
// text brightens and fades.
Item {
    id: root

    property alias text: label.text
    property bool running: true
    // Where the light is, from 0 to 1.
    property real at: 0
    readonly property bool isPlain: Motion.reduced || !GraphicsCard.draws

    SequentialAnimation on at {
        running: !Motion.reduced && root.visible && root.running
        loops: Animation.Infinite
        PauseAnimation { duration: 250 }
        NumberAnimation { from: 0; to: 1; duration: 1500 }
    }
    AppText {
        id: label
        anchors.centerIn: parent
        width: parent.width
        visible: root.isPlain
        opacity: Motion.reduced ? 1 : 0.5 + 0.5 * Math.sin(Math.PI * root.at)
        style: "title2Emphasized"
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        // What has no room is left out.
        maximumLineCount: Math.max(1, Math.floor(root.height / (1.4 * font.pixelSize)))
        elide: Text.ElideRight
    }
    Loader {
        anchors.fill: label
        active: !root.isPlain
        Component.onCompleted: setSource("LightOverText.qml", { label: label, shimmer: root })
    }
}
