import QtQuick
import TovuCalendarUI
import Nomivo.Calendar

// A day to look at, with its goals.
CalendarDayButton {
    id: root

    property ProfileHabitsViewModel habits

    Accessible.description: cell.progress.text
    contentItem: HomeTopCalendarDayCell {
        id: cell
        day: root.day
        progress: root.habits.goals.progress(root.day.date)
        marksCompletion: true
        isInDisplayedMonth: root.day.isInMonth
    }
}
