import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Calendar

// A day with its goals that can be chosen, in the calendars that know the selected day.
CalendarDayButton {
    id: root

    property DayCalendar calendar
    property bool showWeekday: false
    property bool isInline: false

    isSelected: day.isSame(calendar.selectedDate)
    outlineHeight: cell.capsuleHeight
    Accessible.description: cell.progress.text

    contentItem: HomeTopCalendarDayCell {
        id: cell
        day: root.day
        progress: root.calendar.goals.progress(root.day.date)
        isSelected: root.isSelected
        showWeekday: root.showWeekday
        isInline: root.isInline
    }
}
