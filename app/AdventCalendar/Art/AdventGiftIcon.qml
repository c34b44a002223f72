import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar

// A small present, with the days that are left on its badge.
Item {
    id: root

    property real size: 56
    property string badge

    width: size
    height: size
    Accessible.ignored: true

    Item {
        width: 56
        height: 56
        scale: root.size / 56
        transformOrigin: Item.TopLeft

        RoundedPicture { anchors.fill: parent; name: "AdventCalendar/gift-pattern"; radius: 12 }
        Rectangle { x: 26.79; width: 2.42; height: parent.height }
        Rectangle { y: 28.7; width: parent.width; height: 2.42 }
        RoundedBox {
            y: 33
            width: parent.width
            height: 23
            visible: root.badge
            color: AdventPalette.badge
            bottomLeftRadius: 12
            bottomRightRadius: 12
            AppText {
                anchors.fill: parent
                leftPadding: 4
                rightPadding: 4
                text: root.badge
                font: Typography.face("bold", 12)
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: 8
                color: "white"
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
            }
        }
        RoundedBox { anchors.fill: parent; color: "transparent"; radius: 12; borderWidth: 2; borderColor: "#33ffffff" }
        Picture { x: 6; y: -16; width: 44; height: 40; name: "AdventCalendar/gift-bow" }
    }
}
