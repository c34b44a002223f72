import QtQuick
import DesignSystem
import TovuCalendarUI
import TovuKoviUIKit

// A day of the profile's week: its letter over its number on a soft square.
CalendarDayButton {
    id: root

    outlineHeight: 60

    contentItem: Item {
        AppText {
            anchors.horizontalCenter: parent.horizontalCenter
            text: root.day.letter
            style: "subheadline"
            color: Theme.kit.gray6
        }
        PathStroke {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 20
            width: 36
            height: 36
            shape: PathStroke.SoftSquare
            lineWidth: 0
            fillColor: root.isSelected ? TovuKoviUIKitConfig.primaryColor : root.hovered ? Theme.kit.gray2 : Theme.kit.navigationBar
            AppText {
                anchors.centerIn: parent
                text: root.day.number
                style: root.day.isToday ? "callout2Emphasized" : "callout"
                color: root.isSelected ? Theme.text.contrast
                       : root.day.isToday ? TovuKoviUIKitConfig.primaryColor : Theme.kit.gray9
            }
        }
    }
}
