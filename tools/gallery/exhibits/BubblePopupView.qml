import QtQuick
import DesignSystem

// A tip with an arrow at its top. A click on it sends it away.
Item {
    id: root

    property alias text: label.text

    implicitWidth: Math.min(label.implicitWidth, 260) + 32
    implicitHeight: label.height + 32
    visible: opacity > 0
    Behavior on opacity { EaseMotion { time: 400 } }

    Rectangle {
        anchors.horizontalCenter: parent.horizontalCenter
        y: 2
        width: 14
        height: 14
        radius: 3
        rotation: 45
        color: Theme.background.elevatedSecondary
    }
    RoundedBox {
        y: 8
        width: parent.width
        height: parent.height - 8
        radius: 14
        color: Theme.background.elevatedSecondary
        shadowColor: "#1a000000"
        shadowBlur: 10
        AppText {
            id: label
            x: 16
            y: 12
            width: parent.width - 32
            style: "callout"
            wrapMode: Text.Wrap
        }
        TapHandler { onTapped: root.opacity = 0 }
    }
}
