import QtQuick
import TovuCalendarUI

// The days of one page: weeks of seven under each other, or one week from top to bottom. Each day places itself.
Item {
    id: root

    required property CalendarPager pager
    required property int page
    property bool isCurrent: true
    property bool hasFocus: false
    property bool hasKeyboard: false
    property bool vertical: false
    property real columnSpacing: 0
    property real rowSpacing: 0
    property real weekHeight: 56
    property bool showsAdjacentMonthDays: false
    property Component dayDelegate

    readonly property real dayWidth: vertical ? width : (width - 6 * columnSpacing) / 7
    readonly property real dayHeight: vertical ? (height - 6 * columnSpacing) / 7 : weekHeight
    readonly property bool hasWeeks: days.count > 7

    Repeater {
        id: days
        model: CalendarDaysModel { pager: root.pager; page: root.page }
        delegate: root.dayDelegate
    }
}
