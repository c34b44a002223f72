import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// The recap page by page, with buttons to turn them.
Item {
    id: root

    required property RecapStore store
    readonly property string kind: store.currentPage
    readonly property var withoutSegment: ["summary", "offline", "starterTip", "starterIntro"]
    readonly property bool hasWayOn: !["summary", "offline", "starterTip"].includes(kind)
    property string before: kind

    function scroll(way: int, byPage: bool) : bool {
        const y = Math.max(0, Math.min(reader.contentY + way * (byPage ? height * 0.8 : 160), reader.contentHeight - reader.height))
        const moves = Math.abs(y - reader.contentY) > 1
        reader.contentY = y
        return moves
    }
    function mark() {
        RecapFeel.muteEntrance(store.wasPlayed(kind))
        page.sourceComponent = null
        reader.contentY = 0
        page.sourceComponent = content
    }
    Component.onCompleted: {
        before = kind
        mark()
    }
    Component.onDestruction: store.markPlayed(kind)
    Connections {
        target: root.store
        function onIndexChanged() {
            if (root.before === root.kind)
                return
            root.store.markPlayed(root.before)
            root.before = root.kind
            root.mark()
            RecapFeel.turnPage()
        }
    }

    RecapWash { id: wash; anchors.fill: parent; kind: root.kind }
    RowLayout {
        z: 1 // The keyboard comes to it first.
        x: 16
        y: 14
        width: parent.width - 32
        spacing: 16
        IconButton { objectName: "closeRecap"; symbol: "xmark"; text: qsTrId("recap.close"); onClicked: root.store.close() }
        Row {
            Layout.fillWidth: true
            spacing: 4
            opacity: root.withoutSegment.includes(root.kind) ? 0 : 1
            Repeater {
                model: root.store.pages.count - 1 // all but the summary
                Rectangle {
                    required property int index
                    width: (parent.width + 4) / (root.store.pages.count - 1) - 4
                    height: 4
                    radius: 2
                    color: index <= root.store.index ? Theme.text.primary : Theme.solid.label10
                    Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 350 } }
                }
            }
        }
        IconButton {
            objectName: "sound"
            visible: root.kind !== "weightLog"
            symbol: RecapFeel.soundOn ? "speaker.wave.2.fill" : "speaker.slash.fill"
            text: RecapFeel.soundOn ? qsTrId("recap.sound.mute") : qsTrId("recap.sound.on")
            onClicked: RecapFeel.soundOn = !RecapFeel.soundOn
        }
        GlassButton {
            objectName: "skipWeight"
            visible: root.kind === "weightLog"
            round: false
            size: GlassButton.Small
            text: qsTrId("recap.weightLog.skip")
            onClicked: root.store.skipWeighIn()
        }
    }
    Flickable {
        id: reader
        KeyboardHints.coveredBelow: root.kind === "summary" ? 150 : 26
        anchors { fill: parent; bottomMargin: root.hasWayOn ? 64 : 0 }
        contentHeight: Math.max(height, page.item?.implicitHeight ?? 0)
        boundsBehavior: Flickable.StopAtBounds
        Loader {
            id: page
            width: parent.width
            height: parent.height
            onLoaded: if (!Motion.reduced) coming.start()
            NumberAnimation on opacity { id: coming; from: 0; to: 1; duration: 220; running: false }
        }
    }
    Component {
        id: content
        PageLoader { store: root.store; kind: root.kind; isStory: true }
    }

    UpperFade { width: parent.width; scrolled: reader.contentY; groundAt: y => wash.colorAt(y) }
    LowerFade {
        anchors.bottom: parent.bottom
        width: parent.width
        height: 90
        shown: root.hasWayOn && !reader.atYEnd
    }
    RowLayout {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 20; bottomMargin: 10 }
        visible: root.hasWayOn
        GlassButton {
            objectName: "previousPage"
            size: GlassButton.Regular
            opacity: root.store.index > 0 ? 1 : 0
            enabled: root.store.index > 0
            symbol: "chevron.left"
            text: qsTrId("calendar.previous")
            onClicked: root.store.goBy(-1)
        }
        Item { Layout.fillWidth: true }
        AppButton {
            readonly property bool logs: root.kind === "weightLog"
            objectName: logs ? "logWeight" : "nextPage"
            focus: true // as in SwipeBottomBar
            Layout.fillWidth: false
            small: true
            text: logs ? qsTrId("recap.weightLog.log") : qsTrId("calendar.next")
            onClicked: logs ? Storing.succeeded(root.store.submitWeight()) : root.scroll(1, true) || root.store.next()
        }
    }
    SwipeBottomBar {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: parent.width
        visible: root.kind === "summary"
        covers: true
        turnsBack: true
        store: root.store
    }
}
