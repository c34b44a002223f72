import QtQuick
import DesignSystem

// A column whose rows rise into place one after another, and leave upwards in the same order. A stack inside a row
// follows the stack around. Opacity and transform of the rows belong to the stack.
Column {
    id: root

    property bool appearing: true
    // Seconds before the first row, and from one row to the next.
    property real startDelay: 0
    property real delay: outer ? outer.rowDelay(root) : 0.1
    readonly property bool shown: appearing && (!outer || outer.shown)
    // The stack around this one, if there is any.
    property Item outer
    property var stages: []

    // All rows have come to rest, shown or hidden.
    signal completed(bool shown)

    function rowDelay(inner: Item): real {
        const stage = (stages ?? []).find(stage => {
            for (let item = inner; item; item = item.parent) {
                if (item === stage.row)
                    return true
            }
            return false
        })
        return stage ? stage.delay : delay
    }

    function collectRows() {
        const rows = Array.from(children).filter(item => !(item instanceof Repeater))
        stages = rows.map((row, index) => {
            const stage = (stages ?? []).find(stage => stage.row === row) || stageComponent.createObject(row, { row: row })
            stage.index = index
            return stage
        })
    }

    function checkRest() {
        if (stages.length > 0 && stages.every(stage => !stage.moving && stage.visible === shown))
            completed(shown)
    }

    function findOuter() {
        for (let item = parent; item; item = item.parent) {
            if (item.rowDelay !== undefined)
                return item
        }
        return null
    }

    onChildrenChanged: collectRows()
    onParentChanged: outer = findOuter()
    Component.onCompleted: {
        outer = findOuter()
        collectRows()
    }

    Component {
        id: stageComponent
        QtObject {
            id: stage

            required property Item row
            property int index
            property bool visible: false
            readonly property real delay: root.startDelay + root.delay * index
            readonly property bool moving: motion.running
            readonly property bool shown: root.shown

            // 0 is hidden, 1 in place.
            property real place: 0
            property real hiddenOffset: 30
            property Translate offset: Translate { y: stage.hiddenOffset * (1 - stage.place) }

            function follow() {
                if (motion.running || visible === shown)
                    return
                visible = shown
                hiddenOffset = shown ? 30 : -30
                motion.start()
            }

            // Not before the stacks around are known.
            property bool ready: false
            onShownChanged: if (ready) follow()
            onPlaceChanged: row.opacity = Math.min(1, place)
            Component.onCompleted: {
                row.opacity = 0
                row.transform = offset
            }
            property Later beginning: Later {
                running: true
                onTriggered: {
                    stage.ready = true
                    stage.follow()
                }
            }

            property SequentialAnimation motion: SequentialAnimation {
                PauseAnimation { duration: Motion.reduced ? 0 : stage.delay * 1000 }
                SpringMotion {
                    target: stage
                    property: "place"
                    to: stage.visible ? 1 : 0
                    response: 0.5
                    damping: stage.visible ? 1 : 0.85
                }
                // The wish may have changed on the way.
                onFinished: {
                    stage.follow()
                    root.checkRest()
                }
            }
        }
    }
}
