import QtQuick
import DesignSystem
import TovuCalendarUI

// A month a page under the names of the weekdays. The caller makes the days.
Column {
    id: root

    property CalendarPager pager: CalendarMonthViewModel {}
    // Its month is shown; another one leads there.
    property date targetDate
    property bool showsWeekdayDivider: false
    // As high as the weeks of the month on screen; else as high as the longest month.
    property bool fitsVisibleMonth: false
    property bool showsAdjacentMonthDays: false
    property bool takesWheel: false
    // Weeks get lower where there is no more room.
    property real highest: Infinity
    property bool showsButtons: true
    property Component dayDelegate

    function turn(by) { months.turn(by) }

    onTargetDateChanged: pager.show(targetDate)
    Accessible.role: Accessible.Pane
    Accessible.name: qsTrId("calendar.month")

    WeekdayNames {
        id: names
        width: parent.width
        pager: root.pager
    }
    Hairline {
        visible: root.showsWeekdayDivider
        width: parent.width
        color: Theme.border.separator
    }
    Item {
        width: parent.width
        height: root.fitsVisibleMonth ? months.contentRowsHeight : 6 * months.weekHeight
        clip: true
        Behavior on height {
            enabled: root.fitsVisibleMonth
            SpringMotion { response: 0.5; damping: 0.85 }
        }
        CalendarMonthView {
            id: months
            focus: true
            width: parent.width
            height: 6 * weekHeight
            weekHeight: Math.min(56, (root.highest - names.height - 1) / weekCount)
            pager: root.pager
            showsAdjacentMonthDays: root.showsAdjacentMonthDays
            takesWheel: root.takesWheel
            showsButtons: root.showsButtons
            dayDelegate: root.dayDelegate
        }
    }
}
