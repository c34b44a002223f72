import QtQuick
import DesignSystem
import TovuCalendarUI

// Chooses a day in a month calendar, none after today. The owner follows picked() by setting `day`.
Column {
    id: root

    property date day
    property real horizontalMargin: 8

    signal picked(date day)

    onDayChanged: months.show(day)
    Accessible.role: Accessible.Pane
    Accessible.name: months.title

    CalendarMonthViewModel { id: months }

    Item {
        width: parent.width
        height: 40
        AppText {
            x: root.horizontalMargin + 8
            anchors.verticalCenter: parent.verticalCenter
            text: months.title
            style: "headline"
        }
        Row {
            anchors { right: parent.right; rightMargin: root.horizontalMargin + 4; verticalCenter: parent.verticalCenter }
            spacing: 8
            IconButton {
                diameter: 32
                symbol: "chevron.left"
                text: qsTrId("calendar.previous")
                onClicked: calendar.turn(-1)
            }
            IconButton {
                diameter: 32
                symbol: "chevron.right"
                text: qsTrId("calendar.next")
                onClicked: calendar.turn(1)
            }
        }
    }
    WeekdayNames {
        width: parent.width
        pager: months
        horizontalMargin: root.horizontalMargin
        color: Theme.text.tertiary
    }
    Item {
        width: parent.width
        height: calendar.contentRowsHeight
        clip: true
        Behavior on height { SpringMotion { response: 0.5; damping: 0.85 } }
        CalendarMonthView {
            id: calendar
            width: parent.width
            height: 6 * weekHeight
            pager: months
            weekHeight: 44
            horizontalMargin: root.horizontalMargin
            showsButtons: false
            dayDelegate: MonthDayView {
                isSelected: day.isSame(root.day)
                enabled: day.hasStarted
                onClicked: {
                    ScreenReader.say(text)
                    root.picked(day.date)
                }
            }
        }
    }
}
