import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A wheel of texts: Wheel { model: texts; place: chosen; onPicked: place => chosen = place }
Tumbler {
    id: root

    property int place
    property string name
    property string style: "title2"

    signal picked(int place)

    readonly property bool ready: count > 0 && visible

    function turn(by) {
        const next = currentIndex + by
        currentIndex = wrap ? (next % count + count) % count : Math.max(0, Math.min(count - 1, next))
    }

    height: parent.height
    visibleItemCount: 5
    activeFocusOnTab: true
    // As for a RulerPicker
    Accessible.role: Accessible.EditableText
    Accessible.name: name
    Accessible.description: model[currentIndex] ?? ""
    Accessible.onDescriptionChanged: if (activeFocus) ScreenReader.say(Accessible.description)
    Accessible.focusable: true
    Accessible.onIncreaseAction: turn(1)
    Accessible.onDecreaseAction: turn(-1)
    // Only the user's turning is reported, and only `place` moves the wheel besides.
    onPlaceChanged: if (!moving) currentIndex = place
    Component.onCompleted: currentIndex = place
    onCurrentIndexChanged: if (currentIndex >= 0 && currentIndex !== place && ready) picked(currentIndex)

    delegate: Component {
        AppText {
            required property int index
            required property string modelData
            text: modelData
            style: root.style
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
            elide: Text.ElideRight
            opacity: 1 - Math.min(0.85, Math.abs(Tumbler.displacement) * 0.4)
            scale: 1 - Math.min(0.4, Math.abs(Tumbler.displacement) * 0.12)
        }
    }
    WheelTurn {
        z: 1
        anchors.fill: parent
        onTurned: notches => root.turn(-notches)
    }
    FocusRing { shown: root.activeFocus; gap: -4; radius: 12 }
}
