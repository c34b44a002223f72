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

    height: parent.height
    visibleItemCount: 5
    activeFocusOnTab: true
    Accessible.role: Accessible.SpinBox
    Accessible.name: name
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
        onTurned: notches => {
            const next = root.currentIndex - notches
            root.currentIndex = root.wrap ? (next % root.count + root.count) % root.count
                                          : Math.max(0, Math.min(root.count - 1, next))
        }
    }
    FocusRing { shown: root.activeFocus; gap: -4; radius: 12 }
}
