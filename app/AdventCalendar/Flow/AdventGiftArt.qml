import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// What happens around a present: light and snow while it is closed; when it opens, paper flies and the dish comes up.
AdventHaloBackground {
    id: root

    property bool moves: true
    property bool isRevealed: false
    // The dish alone; it may come late.
    property url recipeImage
    property bool isCutOut: true // else a photo, which becomes round
    // The room above the words, once they are there
    property real stage: height
    readonly property real plateSize: Math.max(0, Math.min(300, stage - 56, width - 64))
    // The present stands in the middle, the dish above the words.
    property real lifted: isRevealed ? 1 : 0
    Behavior on lifted { SpringMotion { response: 0.6; damping: 0.75 } }

    time: time.seconds
    center: Qt.point(width / 2, height / 2 + (stage / 2 + 12 - height / 2) * lifted)
    reach: 210 + (Math.min(360, stage / 2 + 12) - 210) * lifted
    glow: 0.55 + 0.45 * lifted

    AdventTime { id: time; scene: root; wanted: root.moves }
    AdventTime { id: burst; scene: root; wanted: root.isRevealed && seconds < confetti.lasts() }

    Picture {
        name: "AdventCalendar/winter-hills"
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: Math.max(parent.width, 1200)
        height: width * 420 / 1600
    }
    Sparkles {
        x: root.center.x - width / 2
        y: root.center.y - height / 2
        width: 360
        height: 340
        time: time.seconds + 1
        stars: 16
        size: 22
        color: "#ffe2a0"
    }
    // Not where the words will be
    Snowfall { width: parent.width; height: parent.height * 0.66; time: time.seconds; flakes: 50; size: 9; melts: 0.35 }
    Item {
        x: root.center.x - width / 2
        y: root.center.y - height / 2 + Math.sin(time.seconds * 1.6) * 4
        width: root.plateSize
        height: width
        visible: root.lifted > 0
        scale: 0.3 + 0.7 * root.lifted
        opacity: Math.min(1, root.lifted * 2)
        Image {
            id: plate
            readonly property bool isThere: status === Image.Ready && implicitWidth > 1
            anchors.fill: parent
            source: RemotePictures.filling(root.recipeImage, root.isCutOut ? 0 : 0.5)
            sourceSize: Qt.size(300 * Screen.devicePixelRatio, 300 * Screen.devicePixelRatio)
            asynchronous: true
            opacity: isThere ? 1 : 0
            Behavior on opacity { EaseMotion { time: 200 } }
        }
        Picture {
            anchors.centerIn: parent
            width: parent.width * 0.6
            height: width * 91 / 72
            visible: !plate.isThere && plate.status !== Image.Loading
            name: "AdventCalendar/gift-pink-large"
        }
    }
    Confetti {
        id: confetti
        x: root.center.x - width / 2
        y: root.center.y - height / 2
        width: 560
        height: 560
        visible: burst.seconds > 0
        time: burst.seconds
    }
}
