import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// One answer of a PopupCard.
AbstractButton {
    id: root

    property color fill: "transparent"
    property color ink: Theme.text.primary

    implicitWidth: label.implicitWidth + 32
    implicitHeight: 51
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    scale: down ? 0.97 : 1
    Behavior on scale { NumberAnimation { duration: Motion.reduced ? 0 : 120; easing.type: Easing.OutQuad } }

    contentItem: AppText {
        id: label
        text: root.text
        style: "headline"
        color: root.ink
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        elide: Text.ElideRight
    }
    background: Rectangle {
        radius: 25.5
        color: root.fill
        FocusRing { shown: root.visualFocus }
    }
}
