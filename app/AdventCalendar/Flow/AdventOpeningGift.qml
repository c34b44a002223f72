import QtQuick
import DesignSystem

// A present that rocks until somebody opens it; then it grows, tilts, and is gone.
PlainButton {
    id: root

    property Item picture
    property bool moves: true
    property bool isOpen: false

    signal opened()

    // The same as a tap on it
    function open() {
        if (isOpen)
            return
        isOpen = true
        Haptics.impact()
        opening.start()
    }

    text: qsTrId("AdventCalendar.tapToOpen")
    onClicked: open()
    contentItem: picture

    SequentialAnimation on rotation {
        running: root.moves && !root.isOpen && !Motion.reduced
        loops: Animation.Infinite
        NumberAnimation { from: -3; to: 3; duration: 600; easing.type: Easing.InOutQuad }
        NumberAnimation { from: 3; to: -3; duration: 600; easing.type: Easing.InOutQuad }
    }
    ParallelAnimation {
        id: opening
        readonly property int time: Motion.reduced ? 0 : 350
        NumberAnimation { target: root; property: "rotation"; to: 8; duration: opening.time; easing.type: Easing.InQuad }
        NumberAnimation { target: root; property: "scale"; to: 1.25; duration: opening.time; easing.type: Easing.InQuad }
        NumberAnimation { target: root; property: "opacity"; to: 0; duration: opening.time; easing.type: Easing.InQuad }
        onFinished: root.opened()
    }
    FocusRing { shown: root.visualFocus; radius: 28 }
}
