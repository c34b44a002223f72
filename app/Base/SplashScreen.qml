import QtQuick
import DesignSystem
import TovuKoviUIKit

// Covers the window while the application starts: the logo rises into place, and after a second it is done.
Rectangle {
    id: root

    // The logo stands; what is below may be shown.
    signal finished()
    // The splash is gone.
    signal fadedOut()

    function fadeOut() {
        fading.start()
    }

    color: Theme.kit.gray2
    z: 2000

    // Nothing below takes clicks or keys yet.
    MouseArea { anchors.fill: parent; acceptedButtons: Qt.AllButtons; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }

    Picture {
        id: logo
        property real drop: 100
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.verticalCenter; verticalCenterOffset: drop }
        name: "Common/logo-nutrition"
        width: 112
        height: 112
        opacity: 0
    }
    Spinner {
        id: indicator
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.verticalCenter; topMargin: 56 + 32 }
        opacity: 0
    }

    ParallelAnimation {
        running: true
        SpringMotion { target: logo; property: "drop"; to: 0; settlesIn: 1; damping: 0.5; velocity: 0.6 }
        SpringMotion { target: logo; property: "opacity"; to: 1; settlesIn: 1; damping: 0.5; velocity: 0.6 }
    }
    // Seen only when the start takes long.
    SequentialAnimation {
        running: true
        PauseAnimation { duration: 1500 }
        NumberAnimation { target: indicator; property: "opacity"; to: 1; duration: 250 }
    }
    Timer {
        running: true
        interval: Motion.reduced ? 0 : 1000
        onTriggered: root.finished()
    }
    SequentialAnimation {
        id: fading
        NumberAnimation { target: root; property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 150 }
        ScriptAction { script: root.fadedOut() }
    }
}
