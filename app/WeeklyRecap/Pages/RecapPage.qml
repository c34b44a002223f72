import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What all pages of the recap have in common: a column of texts and figures, as high as the window or higher, which
// comes in once the page is reached.
Item {
    id: root

    required property RecapStore store
    // The page was reached, and is the one on screen.
    property bool active: true
    property bool current: true
    // It was seen before: everything is in its place at once, and silent.
    property bool replay: false
    property bool isStory: false
    property real topRoom: 62
    property real bottomRoom: 72

    property bool on: false
    readonly property bool isStill: replay || Motion.reduced
    // Whatever moves without end rests while nobody sees it.
    readonly property bool isIdle: on && current && !Motion.reduced
    // The keyboard stays where it is when a page is turned.
    readonly property bool isRead: on && current
    onIsReadChanged: if (isRead) ScreenReader.read(root)
    Accessible.role: Accessible.Pane

    default property alias content: column.data
    property alias spacing: column.spacing
    readonly property real columnWidth: Math.min(width, 430)

    // The sounds and whatever else goes with it.
    signal entered()

    implicitHeight: column.implicitHeight + topRoom + bottomRoom
    onOnChanged: if (on) entered()
    onActiveChanged: begin()
    Component.onCompleted: begin()

    function begin() {
        if (!active || on)
            return
        if (isStill)
            on = true
        else
            entrance.start()
    }
    Timer { id: entrance; interval: root.isStory ? 260 : 60; onTriggered: root.on = true }

    ColumnLayout {
        id: column
        x: Math.round((parent.width - width) / 2)
        y: root.topRoom
        width: root.columnWidth
        height: parent.height - root.topRoom - root.bottomRoom
        spacing: 0
    }
}
