import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What lies over the upper edge of the pages: the way out, and the sound.
Item {
    id: root

    required property RecapStore store
    // How far the page has moved up under the buttons.
    property real scrolled: 0
    property bool isLong: false // it scrolls
    // The page's own colour at a height
    property var groundAt: y => Theme.background.primary

    UpperFade {
        width: parent.width
        scrolled: root.isLong ? root.scrolled : 0
        groundAt: root.groundAt
    }
    IconButton {
        objectName: "closeRecap"
        x: 16
        y: 14
        symbol: "xmark"
        text: qsTrId("recap.close")
        onClicked: root.store.close()
    }
    IconButton {
        objectName: "sound"
        anchors { right: parent.right; rightMargin: 16; top: parent.top; topMargin: 14 }
        symbol: RecapFeel.soundOn ? "speaker.wave.2.fill" : "speaker.slash.fill"
        text: RecapFeel.soundOn ? qsTrId("recap.sound.mute") : qsTrId("recap.sound.on")
        onClicked: RecapFeel.soundOn = !RecapFeel.soundOn
    }
}
