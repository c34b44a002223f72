import QtQuick
import DesignSystem
import TovuCalendarUI

// The names of the weekdays above the columns of a month.
Row {
    id: root

    property CalendarPager pager
    property real horizontalMargin: 16
    property color color: Theme.text.primary

    leftPadding: horizontalMargin
    rightPadding: horizontalMargin
    topPadding: 8
    bottomPadding: 8

    Repeater {
        model: root.pager.weekdays
        AppText {
            required property string modelData
            width: (root.width - 2 * root.horizontalMargin) / 7
            text: modelData
            style: "subheadline"
            color: root.color
            horizontalAlignment: Text.AlignHCenter
        }
    }
}
