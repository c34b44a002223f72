import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What all pages of the recap have in common: a column of texts and figures, as high as the window or higher, which
// comes in once the page is reached. In a wide window a RecapAside stands beside the texts.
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
    readonly property bool isIdle: on && current && WindowPosture.seen && !Motion.reduced
    // Something is chosen here: the keyboard comes to the page, and Tab to its first choice. Else it stays where it is when
    // a page is turned.
    property bool takesKeyboard: false
    readonly property bool isRead: on && current
    onIsReadChanged: {
        if (!isRead)
            return
        ScreenReader.read(root)
        if (takesKeyboard)
            keyboard.start()
    }
    Later { id: keyboard; onTriggered: if (root.isRead) root.forceActiveFocus(Qt.OtherFocusReason) }
    KeyboardHints.beginning: root
    Accessible.role: Accessible.Grouping

    default property alias content: column.data
    property alias spacing: column.spacing
    readonly property bool isWide: WindowPosture.wide
    // Room for large figures
    readonly property bool isLarge: isWide && height >= 720
    property alias side: side
    readonly property bool isSplit: side.children.length > 0
    readonly property real splitWidth: Math.min(width - 96, 1080)
    readonly property real columnX: column.x
    readonly property real columnY: column.y
    readonly property real columnWidth: isSplit ? Math.max(360, 0.4 * splitWidth) : Math.min(width, isWide ? 560 : 430)

    // The sounds and whatever else goes with it.
    signal entered()

    implicitHeight: Math.max(column.implicitHeight, side.implicitHeight) + topRoom + bottomRoom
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
        x: Math.round((parent.width - (root.isSplit ? root.splitWidth : width)) / 2)
        // In the middle of what is seen first, however long the page is
        y: root.topRoom + (root.isSplit ? Math.max(0, Math.round((Math.min(root.height, Window.height) - root.topRoom - root.bottomRoom - height) / 2)) : 0)
        width: root.columnWidth
        height: root.isSplit ? implicitHeight : side.height
        spacing: 0
    }
    ColumnLayout {
        id: side
        x: column.x + column.width + 48
        y: root.topRoom
        width: root.splitWidth - column.width - 48
        height: parent.height - root.topRoom - root.bottomRoom
        spacing: 0
    }
}
