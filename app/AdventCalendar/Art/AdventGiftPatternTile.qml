import QtQuick
import DesignSystem
import Nomivo.AdventCalendar

// The present of a day from above: paper, ribbons, and its number on the seal. A light runs over it when it is
// animated.
Item {
    id: root

    property string number
    property real size: 168
    property real cornerRadius: 24
    property real border: 4
    property bool animated: false

    width: size
    height: size
    Accessible.ignored: true

    RoundedPicture {
        anchors.fill: parent
        name: "AdventCalendar/gift-pattern"
        radius: root.cornerRadius
    }
    Rectangle { anchors.horizontalCenter: parent.horizontalCenter; width: root.size * 0.13; height: parent.height }
    Rectangle { anchors.verticalCenter: parent.verticalCenter; width: parent.width; height: root.size * 0.13 }
    Rectangle {
        anchors.centerIn: parent
        width: root.size * 0.42
        height: width
        radius: width / 2
        color: AdventPalette.photo
        border { width: root.size * 0.022; color: "white" }
        AppText {
            anchors.centerIn: parent
            width: parent.width * 0.8
            text: root.number
            font: Typography.face("bold", Math.min(35, root.size * 0.22), -0.75)
            fontSizeMode: Text.HorizontalFit
            minimumPixelSize: 17
            color: "white"
            horizontalAlignment: Text.AlignHCenter
        }
    }
    LightBand {
        id: shine
        anchors.fill: parent
        visible: root.animated
        radius: root.cornerRadius
        color: "#59ffffff"
        SequentialAnimation on at {
            running: root.animated
            loops: Animation.Infinite
            NumberAnimation { from: 0; to: 1; duration: 1100; easing.type: Easing.InOutQuad }
            PauseAnimation { duration: 1500 }
        }
    }
    RoundedBox {
        anchors.fill: parent
        color: "transparent"
        radius: root.cornerRadius
        borderWidth: root.border
        borderColor: "#33ffffff"
    }
}
