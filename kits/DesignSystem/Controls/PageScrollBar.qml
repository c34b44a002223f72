import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// The bar beside a long page, which a mouse can grab.
ScrollBar {
    id: root

    implicitWidth: 12
    padding: 3
    minimumSize: 0.08
    contentItem: Rectangle {
        radius: width / 2
        color: root.pressed || root.hovered ? Theme.solid.neutral600 : Theme.solid.label25
        opacity: root.size < 1 ? (root.active ? 1 : 0.6) : 0
        Behavior on opacity { EaseMotion { time: 150 } }
    }
    background: null
}
