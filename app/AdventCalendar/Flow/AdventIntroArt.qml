import QtQuick
import TovuKoviUIKit
import Nomivo.AdventCalendar

// A winter night in red: hills, stars and falling snow.
Rectangle {
    id: root

    property bool moves: true

    color: AdventPalette.red
    clip: true

    AdventTime { id: time; scene: root; wanted: root.moves }
    Picture {
        name: "AdventCalendar/winter-hills"
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: Math.max(parent.width, 1200)
        height: width * 420 / 1600
    }
    Sparkles { anchors.fill: parent; time: time.seconds + 2; stars: 18; size: 16; color: "#ffe2a0" }
    // Not over the words
    Snowfall { width: parent.width; height: parent.height * 0.72; time: time.seconds; flakes: 64; size: 9; melts: 0.35 }
}
