import QtQuick
import DesignSystem
import TovuKoviUIKit

// Covers the window while the application starts: the logo rises into place, and after a second the splash
// screen goes, if what lies below is there.
Rectangle {
    id: root

    // What lies below may be shown.
    property bool isReady: false
    signal fadedOut()

    property bool isShownLongEnough: false
    readonly property bool leaves: isReady && isShownLongEnough
    onLeavesChanged: fading.start()

    color: Theme.kit.gray2

    // Nothing below takes clicks or keys yet.
    MouseArea { anchors.fill: parent; acceptedButtons: Qt.AllButtons; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }

    Item {
        id: place
        readonly property springCurve rise: Motion.springSettlingIn(1, 0.5, 0.6)

        anchors.centerIn: parent
        width: 112
        height: 112
        // Animators run beside the program, so the logo doesn't stutter while the rest is built. Where the processor
        // draws they would wait for it: there the logo is in its place from the first frame.
        readonly property bool moves: !Motion.reduced && GraphicsCard.draws
        Picture {
            id: logo
            y: place.moves ? 100 : 0
            width: 112
            height: 112
            opacity: place.moves ? 0 : 1
            name: "Common/logo-nutrition"
        }
        ParallelAnimation {
            running: place.moves
            YAnimator { target: logo; to: 0; duration: place.rise.duration; easing: place.rise.easing }
            OpacityAnimator { target: logo; to: 1; duration: place.rise.duration; easing: place.rise.easing }
        }
    }
    Spinner {
        id: indicator
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.verticalCenter; topMargin: 56 + 32 }
        opacity: 0
    }
    // Seen only when the start takes long.
    SequentialAnimation {
        running: true
        PauseAnimation { duration: 1500 }
        OpacityAnimator { target: indicator; to: 1; duration: 250 }
    }
    Timer {
        running: true
        interval: Motion.reduced ? 0 : 1000
        onTriggered: root.isShownLongEnough = true
    }
    SequentialAnimation {
        id: fading
        NumberAnimation { target: root; property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 150 }
        ScriptAction { script: root.fadedOut() }
    }
}
