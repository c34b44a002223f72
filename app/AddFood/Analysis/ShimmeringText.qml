import QtQuick
import Qt5Compat.GraphicalEffects
import DesignSystem

// A text in the middle of its place, over which a light runs from corner to corner.
Item {
    id: root

    property alias text: label.text
    property bool running: true

    AppText {
        id: label
        anchors.centerIn: parent
        width: parent.width
        visible: Motion.reduced
        style: "title2Emphasized"
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        // What has no room is left out.
        maximumLineCount: Math.max(1, Math.floor(root.height / (1.4 * font.pixelSize)))
        elide: Text.ElideRight
        Accessible.role: Accessible.StaticText
        Accessible.name: text
    }
    LinearGradient {
        id: light

        property real at: 0

        anchors.fill: label
        visible: !Motion.reduced
        source: label
        // The band begins above the top left corner and ends below the bottom right one.
        start: Qt.point(width * (1.3 * at - 0.3), height * (1.3 * at - 0.3))
        end: Qt.point(width * 1.3 * at, height * 1.3 * at)
        gradient: Gradient {
            GradientStop { position: 0; color: Qt.alpha(Theme.text.primary, 0.4) }
            GradientStop { position: 0.5; color: Theme.text.primary }
            GradientStop { position: 1; color: Qt.alpha(Theme.text.primary, 0.4) }
        }
        SequentialAnimation on at {
            running: light.visible && root.running
            loops: Animation.Infinite
            PauseAnimation { duration: 250 }
            NumberAnimation { from: 0; to: 1; duration: 1500 }
        }
    }
}
