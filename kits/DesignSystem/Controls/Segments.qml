import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A choice between a few short texts on one capsule; a lighter capsule slides under the chosen one.
// The owner keeps the choice: it follows picked() by setting currentIndex.
Item {
    id: root

    property var options: []
    // What a screen reader says in place of texts that are very short
    property var spokenOptions: options
    property int currentIndex: 0
    // Spread over the whole width in place of being as wide as the texts
    property bool stretched: false
    property string name
    property string textStyle: "headline"
    // Return belongs to the screen around: what is clicked is chosen already.
    property bool leavesReturn: false

    signal picked(int index)

    function pick(index) {
        if (index !== currentIndex && index >= 0 && index < options.length)
            picked(index)
    }

    implicitWidth: row.implicitWidth + 8
    implicitHeight: row.implicitHeight + 8
    Accessible.role: Accessible.PageTabList
    Accessible.name: name

    RoundedBox {
        anchors.fill: parent
        radius: height / 2
        color: Theme.surface.neutral300
    }
    RoundedBox {
        id: capsule
        property Item chosen: row.count && root.currentIndex >= 0 ? segments.itemAt(root.currentIndex) : null
        property bool placed: false

        x: chosen ? row.x + chosen.x : 0
        y: row.y
        width: chosen ? chosen.width : 0
        height: row.height
        radius: height / 2
        visible: chosen
        color: Theme.surface.cardBackground
        shadowColor: Theme.surface.shadow
        shadowBlur: 3
        shadowY: 1
        Later { running: true; onTriggered: capsule.placed = true }
        Behavior on x { enabled: capsule.placed; SpringMotion { response: 0.3; damping: 0.85 } }
        Behavior on width { enabled: capsule.placed; SpringMotion { response: 0.3; damping: 0.85 } }
    }
    Row {
        id: row
        readonly property int count: segments.count
        // What all texts would take: a long one gets more of the width.
        readonly property real wanted: {
            let sum = 0
            for (let i = 0; i < count; ++i)
                sum += segments.itemAt(i)?.implicitWidth ?? 0
            return sum
        }
        x: 4
        y: 4
        Repeater {
            id: segments
            model: root.options
            TabButton {
                id: segment
                objectName: "segment"
                required property int index
                required property string modelData
                readonly property bool chosen: index === root.currentIndex
                KeyboardHints.leavesReturn: root.leavesReturn

                width: root.stretched ? (root.width - 8) * implicitWidth / row.wanted : implicitWidth
                implicitWidth: root.stretched ? label.implicitWidth + 16 : Math.max(60, label.implicitWidth) + 24
                implicitHeight: label.implicitHeight + 14
                text: modelData
                focusPolicy: chosen || activeFocus ? Qt.StrongFocus : Qt.ClickFocus
                Accessible.name: root.spokenOptions?.[index] ?? modelData
                checkable: false
                padding: 0
                Spoken.selected: chosen
                onClicked: root.pick(index)
                Keys.onLeftPressed: root.pick(root.currentIndex - 1)
                Keys.onRightPressed: root.pick(root.currentIndex + 1)
                // The keyboard goes along with the choice.
                onChosenChanged: {
                    const before = Window.activeFocusItem
                    if (chosen && before && before !== segment && before.parent === row)
                        forceActiveFocus(before.focusReason)
                }

                contentItem: Item {
                    AppText {
                        id: label
                        anchors.centerIn: parent
                        width: Math.min(implicitWidth, segment.width - (root.stretched ? 4 : 12))
                        text: segment.text
                        style: root.textStyle
                        color: segment.chosen ? Theme.text.primary : Theme.solid.neutral700
                        elide: Text.ElideRight
                        // A little smaller rather than cut.
                        fontSizeMode: Text.HorizontalFit
                        minimumPixelSize: font.pixelSize * 0.8
                        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 200 } }
                    }
                }
                background: Item { FocusRing { shown: segment.visualFocus; gap: 0 } }
            }
        }
    }
}
