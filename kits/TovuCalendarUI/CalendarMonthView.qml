import QtQuick
import TovuCalendarUI

// A calendar of one month a page.
PagedCalendar {
    id: root

    property real horizontalMargin: 16
    property real horizontalSpacing: 0
    property real verticalSpacing: 0
    readonly property int weekCount: pager.selectedMonthWeekCount
    // What the weeks of the month on screen need
    readonly property real contentRowsHeight: weekCount * weekHeight + (weekCount - 1) * verticalSpacing

    implicitHeight: contentRowsHeight
    pager: CalendarMonthViewModel {}
    margin: horizontalMargin
    gap: 2 * horizontalMargin
    columnSpacing: horizontalSpacing
    rowSpacing: verticalSpacing
    dayDelegate: MonthDayView {}
}
