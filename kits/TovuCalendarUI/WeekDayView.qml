import QtQuick
import DesignSystem
import TovuCalendarUI

// The plain day of a week: its name above its number.
CalendarDayButton {
    id: root

    contentItem: Item {
        Column {
            anchors.centerIn: parent
            spacing: 4
            AppText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: root.day.weekday
                style: "footnote"
                color: Theme.text.secondary
            }
            AppText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: root.day.number
                style: "bodyEmphasized"
            }
        }
    }
}
