import QtQuick
import DesignSystem

// The head of a list, which can grow after it was made: whoever looks at the top still does. In a window of another
// width, what was seen first still is.
Item {
    id: root

    required property ListView list

    property real before: 0
    property bool isMade: false
    // The row at the top, and how far it has gone beyond it; -1 is the head.
    property int row: -1
    property real passed: 0
    property real widthThen: 0

    function remember() {
        if (list.width !== widthThen)
            return
        const first = list.indexAt(1, list.contentY + list.height / 4)
        const item = first < 0 ? null : list.itemAtIndex(first)
        row = item ? first : -1
        passed = list.contentY - (item ? item.y : list.originY)
    }

    width: list.width
    Component.onCompleted: {
        before = height
        widthThen = list.width
        isMade = true
    }
    onHeightChanged: {
        if (!isMade)
            return
        // The list may already have moved up by a part of what the head grew.
        if (list.contentY < list.originY + height - before + 1)
            list.positionViewAtBeginning()
        before = height
    }
    Connections {
        target: root.list
        function onContentYChanged() { root.remember() }
        function onWidthChanged() { if (root.isMade) placing.start() }
    }
    Later {
        id: placing
        onTriggered: {
            if (root.row < 0) {
                root.list.contentY = root.list.originY + Math.min(root.passed, root.height / 2)
            } else {
                root.list.positionViewAtIndex(root.row, ListView.Beginning)
                root.list.contentY += root.passed
            }
            root.list.returnToBounds()
            root.widthThen = root.list.width
            root.remember()
        }
    }
}
