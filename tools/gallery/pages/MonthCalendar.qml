import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Calendar
import "../frame"

Column {
    id: root
    spacing: 24

    // Beside the button that opens it
    IconButton {
        id: button
        anchors.right: parent.right
        symbol: "calendar"
        text: "Calendar"
        onClicked: calendar.openAt(button)
        Component.onCompleted: calendar.openAt(button)
        CalendarPopoverView { id: calendar }
    }
    Item { width: 1; height: 470 }
    Example {
        label: "As high as its month, completed days marked"
        MonthCalendarGrid {
            x: -16
            width: root.width + 32
            fitsVisibleMonth: true
            showsAdjacentMonthDays: true
            dayDelegate: CalendarDayButton {
                id: day
                enabled: false
                contentItem: HomeTopCalendarDayCell {
                    day: day.day
                    marksCompletion: true
                    isInDisplayedMonth: day.day.isInMonth
                    progress: model.goals.progress(day.day.date)
                }
            }
            CalendarViewModel { id: model }
        }
    }
}
