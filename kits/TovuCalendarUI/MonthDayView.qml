import QtQuick
import DesignSystem
import TovuCalendarUI

// The plain day of a month: its number, on a disc when it is the chosen one.
CalendarDayButton {
    id: root

    outlineHeight: 40

    contentItem: Item {
        Rectangle {
            anchors.centerIn: parent
            width: 40
            height: 40
            radius: 20
            color: root.isSelected ? Theme.brand.brand500 : Theme.solid.label5
            opacity: root.isSelected || root.hovered && root.enabled ? 1 : 0
            Behavior on opacity { NumberAnimation { duration: Motion.reduced ? 0 : 120 } }
        }
        AppText {
            anchors.centerIn: parent
            text: root.day.number
            style: "bodyEmphasized"
            color: root.isSelected ? Theme.text.contrast : !root.enabled ? Theme.solid.label25
                   : root.day.isToday ? Theme.brand.brand500 : Theme.text.primary
        }
    }
}
