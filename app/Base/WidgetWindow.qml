import QtQuick
import DesignSystem
import TovuKoviUIKit

// A widget on the desktop: it can be moved, takes its other shapes, and goes when it is no longer wanted.
Window {
    id: root

    required property var widget
    readonly property QtObject about: WidgetKinds.kind(widget.id)

    signal opened(string link, bool missesHealth)
    signal moved(point place)
    signal reshaped(int family)
    signal removed()

    objectName: widget.id
    title: "Nomivo · " + about.title
    flags: Qt.Tool | Qt.FramelessWindowHint | Qt.WindowStaysOnBottomHint
    // Else it would hide with the window that made it.
    transientParent: null
    color: "transparent"
    visible: true
    width: view.implicitWidth
    height: view.implicitHeight
    function open() { opened(about.link, !view.goal) }
    Component.onCompleted: {
        x = widget.place.x
        y = widget.place.y
        settled.ready = true
    }
    onXChanged: settled.restart()
    onYChanged: settled.restart()

    // Kept once the widget has come to rest.
    Timer {
        id: settled
        property bool ready: false
        interval: 400
        onTriggered: if (ready) root.moved(Qt.point(root.x, root.y))
    }

    GoalWidget {
        id: view
        kind: root.widget.id
        family: root.widget.family
        focus: true
        Keys.onReturnPressed: root.open()
    }
    MouseArea {
        id: area
        property point from
        property bool isDragged: false
        anchors.fill: parent
        hoverEnabled: true
        cursorShape: Qt.PointingHandCursor
        onPressed: mouse => {
            from = Qt.point(mouse.x, mouse.y)
            isDragged = false
        }
        onPositionChanged: mouse => {
            if (!pressed || !isDragged && Math.abs(mouse.x - from.x) + Math.abs(mouse.y - from.y) < 6)
                return
            if (!isDragged && root.startSystemMove())
                return
            isDragged = true
            root.x += mouse.x - from.x
            root.y += mouse.y - from.y
        }
        onClicked: if (!isDragged) root.open()

        Row {
            anchors { right: parent.right; top: parent.top; margins: root.widget.family === WidgetKinds.Circular ? 0 : 6 }
            spacing: 4
            opacity: area.containsMouse || reshape.hovered || remove.hovered || reshape.visualFocus || remove.visualFocus ? 1 : 0
            component Key: IconButton { diameter: 24; symbolSize: 14; fill: Theme.background.quaternary }
            Key {
                id: reshape
                objectName: "reshape"
                symbol: "arrow.left.arrow.right"
                text: qsTrId("widget_reshape")
                onClicked: {
                    const families = root.about.families
                    root.reshaped(families[(families.indexOf(root.widget.family) + 1) % families.length])
                }
            }
            Key { id: remove; objectName: "remove"; symbol: "xmark"; text: qsTrId("widget_remove"); onClicked: root.removed() }
        }
    }
}
