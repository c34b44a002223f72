import QtQuick

// The head of a list, which can grow after it was made: whoever looks at the top still does.
Item {
    required property ListView list

    property real before: 0
    property bool isMade: false

    width: list.width
    Component.onCompleted: {
        before = height
        isMade = true
    }
    onHeightChanged: {
        if (!isMade)
            return
        if (Math.abs(list.contentY + before) < 1)
            list.positionViewAtBeginning()
        before = height
    }
}
