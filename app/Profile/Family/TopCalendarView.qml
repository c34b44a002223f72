import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Profile

// The days of a week in a strip; a swipe leads to another week.
CalendarWeekView {
    id: root

    required property date selectedDate

    signal dayClicked(date day)

    height: 61
    spacing: 0
    clip: true
    dayDelegate: CalendarDayButton {
        id: cell
        readonly property bool isSelected: day.isSame(root.selectedDate)
        readonly property color ink: isSelected ? Theme.text.contrast : day.isToday ? Theme.brand.brand500 : Theme.text.secondary

        outlineHeight: 53
        Spoken.selected: isSelected
        onClicked: root.dayClicked(day.date)
        contentItem: Item {
            Rectangle {
                anchors.centerIn: parent
                width: 40
                height: 53
                radius: 20
                color: Theme.brand.brand500
                visible: cell.isSelected
            }
            Column {
                anchors.centerIn: parent
                spacing: 6
                AppText { anchors.horizontalCenter: parent.horizontalCenter; text: cell.day.weekday; style: "subheadline"; color: cell.ink }
                AppText { anchors.horizontalCenter: parent.horizontalCenter; text: cell.day.number; style: "bodyEmphasized"; color: cell.ink }
            }
        }
    }
}
