import QtQuick
import DesignSystem

// The outline of the control that the keyboard is on. Lies around its parent.
Rectangle {
    property bool shown: parent && parent.visualFocus === true
    property real gap: 3

    anchors.fill: parent
    anchors.margins: -gap
    radius: (parent && parent.radius !== undefined ? parent.radius : Math.min(width, height) / 2) + gap
    color: "transparent"
    border.width: 2
    border.color: Theme.brand.brand500
    visible: shown

    // By its file: every control has a ring, and few are ever seen.
    onShownChanged: {
        if (shown && children.length === 0)
            Qt.createComponent("FocusHalo.qml").createObject(this)
    }
}
