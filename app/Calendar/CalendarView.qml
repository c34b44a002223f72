import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Calendar

// The month calendar, with the goals of each day. A day that is chosen there is selected for the whole application.
Column {
    id: root

    required property CalendarViewModel viewModel
    // As of its grid
    property real highest: Infinity

    signal finished()

    spacing: 8

    component PageButton: IconButton {
        property int by
        diameter: 28
        onClicked: {
            grid.turn(by)
            ScreenReader.say(root.viewModel.monthTitle)
        }
    }

    Item {
        width: parent.width
        height: 28
        AppText {
            anchors.centerIn: parent
            text: root.viewModel.monthTitle
            style: "headline"
            Accessible.role: Accessible.Heading
        }
        PageButton { x: 20; symbol: "chevron.left"; text: qsTrId("calendar.previous"); by: -1 }
        PageButton { x: parent.width - width - 20; symbol: "chevron.right"; text: qsTrId("calendar.next"); by: 1 }
    }
    MonthCalendarGrid {
        id: grid
        width: parent.width
        highest: root.highest - y
        pager: root.viewModel.pager
        showsWeekdayDivider: true
        fitsVisibleMonth: true
        takesWheel: true
        showsButtons: false
        dayDelegate: SelectableDay {
            calendar: root.viewModel
            onClicked: {
                root.viewModel.select(day.date)
                root.finished()
            }
        }
    }
}
