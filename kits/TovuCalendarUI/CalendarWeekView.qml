import QtQuick
import TovuCalendarUI

// A calendar of one week a page, with its days beside or under each other.
PagedCalendar {
    id: root

    property real horizontalMargin: 16
    property real spacing: 8

    implicitHeight: 56
    pager: CalendarWeekViewModel {}
    margin: horizontalMargin
    gap: horizontalMargin
    columnSpacing: spacing
    weekHeight: height
    dayDelegate: WeekDayView {}
}
