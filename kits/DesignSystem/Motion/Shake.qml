import QtQuick

// Shakes an item from side to side, as a head that says no: Shake { id: no; target: field } and no.restart().
SequentialAnimation {
    id: root

    property Item target
    property var offsets: [-12.5, 12.5, -10, 10, -5, 5, 0]
    property int duration: 500
    property bool vertical: false

    readonly property Translate shift: Translate {}
    property real way: 0

    onTargetChanged: if (target) target.transform = [shift]
    onWayChanged: {
        const place = Math.min(way, offsets.length - 1)
        const before = Math.floor(place)
        const after = Math.min(before + 1, offsets.length - 1)
        const offset = offsets[before] + (offsets[after] - offsets[before]) * (place - before)
        shift.x = vertical ? 0 : offset
        shift.y = vertical ? offset : 0
    }
    NumberAnimation {
        target: root
        property: "way"
        from: 0
        to: root.offsets.length - 1
        duration: root.duration
    }
}
