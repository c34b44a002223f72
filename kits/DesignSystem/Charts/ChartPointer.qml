import QtQuick
import DesignSystem

// The mouse or a finger on a chart. A drag belongs to the chart once it runs mainly across; until then the page
// around it may scroll.
MouseArea {
    id: root

    required property ChartCanvas canvas
    required property Item view

    property point start
    property bool isDragging: false
    property int pickedBefore: -1
    // Points a second, to the right
    property real speed: 0
    property point last
    property real lastTime: 0
    property real wheeled: 0
    // Where it came in, in the window: while the chart moves below a pointer at rest, it means nothing by it.
    property point arrival: Qt.point(-1, -1)
    property bool isMeant: false
    // Where the last click was: the pointer still lies there, and says nothing new.
    property int quietPlace: -1

    readonly property real flick: 600

    function follow(mouse) {
        const now = Date.now()
        if (now > lastTime)
            speed = (mouse.x - last.x) / (now - lastTime) * 1000
        last = Qt.point(mouse.x, mouse.y)
        lastTime = now
    }

    hoverEnabled: true
    preventStealing: isDragging
    onPressed: mouse => {
        start = Qt.point(mouse.x, mouse.y)
        last = start
        lastTime = Date.now()
        speed = 0
        isDragging = false
        pickedBefore = view.pickedPlace
        view.pointed(-1)
    }
    onPositionChanged: mouse => {
        if (!pressed) {
            const now = mapToItem(null, mouse.x, mouse.y)
            if (arrival.x < 0)
                arrival = now
            isMeant = isMeant || Math.abs(now.x - arrival.x) + Math.abs(now.y - arrival.y) > 4
            const place = canvas.placeAt(mouse.x)
            if (place !== quietPlace)
                quietPlace = -1
            if (isMeant && quietPlace < 0)
                view.pointed(place)
            return
        }
        const across = Math.abs(mouse.x - start.x)
        if (!isDragging && across > 10 && across > 2 * Math.abs(mouse.y - start.y)) {
            isDragging = true
            view.takeKeys()
        }
        follow(mouse)
        if (isDragging && canvas.placeAt(mouse.x) !== view.pickedPlace)
            view.picked(canvas.placeAt(mouse.x))
    }
    onReleased: mouse => {
        if (isDragging && Math.abs(speed) > flick && Date.now() - lastTime < 60) {
            view.picked(pickedBefore)
            view.turned(speed > 0 ? -1 : 1)
        } else if (!isDragging && Math.abs(mouse.y - start.y) <= 10) {
            quietPlace = canvas.placeAt(mouse.x)
            view.takeKeys()
            view.tapped(quietPlace)
        }
        isDragging = false
    }
    onCanceled: isDragging = false
    onExited: {
        arrival = Qt.point(-1, -1)
        isMeant = false
        if (!pressed)
            view.pointed(-1)
    }
    onWheel: wheel => {
        wheel.accepted = Math.abs(wheel.angleDelta.x) > Math.abs(wheel.angleDelta.y)
        if (!wheel.accepted)
            return
        wheeled += wheel.angleDelta.x
        if (Math.abs(wheeled) < 120)
            return
        view.turned(wheeled > 0 ? -1 : 1)
        wheeled = 0
    }
}
