import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// How many meals were logged, over the plates that fall behind it.
RecapPage {
    id: root

    readonly property mealsFigures figures: RecapFigures.meals(store.context)

    // The plates lie behind the texts and take the pointer.
    MealsView {
        parent: root
        anchors.fill: parent
        z: -1
        store: root.store
        count: root.figures.count
        running: root.current && root.on
        // Where pages don't glide, plates that are out of sight would stay painted.
        visible: root.current || !Motion.reduced
        Accessible.ignored: true
        Component.onCompleted: preparation.start()
        Timer { id: preparation; interval: 700; onTriggered: parent.prepare() }
        tilt: root.tilt
    }
    // The arrow keys lean the page to a side, as one would a tray.
    property real tilt: 0
    Behavior on tilt { EaseMotion { time: 250 } }
    Timer { id: upright; interval: 900; onTriggered: root.tilt = 0 }
    function lean(way: int) {
        tilt = way
        upright.restart()
    }
    Shortcut { sequence: "Left"; enabled: root.current; onActivated: root.lean(-1) }
    Shortcut { sequence: "Right"; enabled: root.current; onActivated: root.lean(1) }

    RecapText {
        Layout.topMargin: 25
        text: qsTrId("recap.meals.lead")
        face: "semiBold"
        size: root.isWide ? 19 : 16
        color: Theme.text.secondary
    }
    Row {
        Layout.alignment: Qt.AlignHCenter
        spacing: 8
        CountText { id: count; page: root; value: root.figures.count; time: 800; size: root.isWide ? 64 : 40 }
        Text {
            anchors.baseline: count.baseline
            text: root.figures.word
            Spoken.text: text
            textFormat: Text.PlainText
            font: Typography.face("bold", root.isWide ? 64 : 40)
            color: Theme.text.primary
        }
    }
    RecapText { visible: root.isStory; text: root.figures.days; size: 14; color: Theme.text.secondary }
    Arrival {
        page: root
        after: 1600
        time: 500
        RecapText {
            Layout.topMargin: 4
            text: qsTrId("recap.meals.drag")
            size: 13
            color: Theme.text.tertiary
        }
    }
    Arrival {
        Layout.leftMargin: 40
        Layout.rightMargin: 40
        Layout.topMargin: 10
        visible: root.isStory
        page: root
        after: 600
        time: 500
        RecapText { text: root.figures.insight }
    }
    Spacer { }
}
