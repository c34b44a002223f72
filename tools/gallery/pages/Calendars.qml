import QtQuick
import DesignSystem
import TovuCalendarUI
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Weeks"
        CalendarWeekView { x: -16; width: parent.width + 32 }
    }
    Example {
        label: "Months"
        CalendarMonthView { x: -16; width: parent.width + 32 }
    }
    Example {
        label: "With the days of the neighbours"
        CalendarMonthView { x: -16; width: parent.width + 32; showsAdjacentMonthDays: true }
    }
    Example {
        label: "A week from top to bottom"
        CalendarWeekView { width: 64; height: 400; vertical: true }
    }
}
