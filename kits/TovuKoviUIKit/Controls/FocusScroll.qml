import QtQuick

// Brings what the keyboard moves to into view: FocusScroll { flickable: page }
Connections {
    id: root

    required property Flickable flickable
    property real margin: 16

    function holds(item) {
        while (item && item !== flickable.contentItem)
            item = item.parent
        return item !== null
    }

    target: flickable.Window.window
    function onActiveFocusItemChanged() {
        const item = flickable.Window.activeFocusItem
        if (!item || item.visualFocus !== true || !holds(item))
            return
        const top = item.mapToItem(flickable.contentItem, 0, 0).y - margin
        const bottom = top + item.height + 2 * margin
        const lowest = flickable.contentHeight + flickable.bottomMargin - flickable.height
        if (top < flickable.contentY)
            flickable.contentY = Math.max(-flickable.topMargin, top)
        else if (bottom > flickable.contentY + flickable.height)
            flickable.contentY = Math.min(lowest, bottom - flickable.height)
    }
}
