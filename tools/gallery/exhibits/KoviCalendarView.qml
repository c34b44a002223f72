import QtQuick
import DesignSystem
import Exhibits
import TovuCalendarUI
import TovuKoviUIKit

// The kit's month calendar, for a sheet at the upper edge: it is as high as its month, and choosing a day closes it.
FocusScope {
    id: root

    // What the button at the top leads to is another plan of the week.
    property bool canEditCalendar: false
    // Asked for each day.
    property var shouldShowDot: day => false
    readonly property real headerHeight: 136
    readonly property real calendarHeight: months.contentRowsHeight + 62

    signal calendarButtonTapped()

    focus: true
    implicitHeight: headerHeight + calendarHeight

    KoviCalendarViewModel { id: model }

    component Heading: AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        height: 37
        verticalAlignment: Text.AlignVCenter
        Accessible.role: Accessible.Heading
    }
    component PageButton: IconButton {
        property int by
        y: 72
        diameter: 32
        onClicked: months.turn(by)
    }

    Heading { y: 16; text: model.dayTitle; style: "title3" }
    IconButton {
        objectName: "calendarButton"
        x: 16
        y: 16
        symbol: root.canEditCalendar ? "Common/weekly-planner-ico" : "Common/calendar-ico"
        text: qsTrId("calendar.month")
        onClicked: {
            SheetStack.dismiss()
            root.calendarButtonTapped()
        }
    }
    CloseButton { x: parent.width - width - 16; y: 16 }

    Heading { y: 70; text: model.month; style: "headline" }
    PageButton { x: 18; symbol: "chevron.left"; text: qsTrId("calendar.previous"); by: -1 }
    PageButton { x: parent.width - width - 18; symbol: "chevron.right"; text: qsTrId("calendar.next"); by: 1 }

    WeekdayNames {
        id: names
        y: 112
        width: parent.width
        pager: model.pager
        color: Theme.kit.gray9
    }
    Rectangle {
        anchors.top: names.bottom
        width: parent.width
        height: 1
        color: Theme.kit.gray3
    }
    // A longer month beside this one isn't seen below it.
    Item {
        anchors { top: names.bottom; topMargin: 9; bottom: parent.bottom }
        width: parent.width
        clip: true
        CalendarMonthView {
            id: months
            width: parent.width
            height: 6 * weekHeight
            focus: true
            weekHeight: 61
            pager: model.pager
            takesWheel: true
            showsButtons: false
            dayDelegate: KoviCalendarDayCell {
                isSelected: day.isSame(model.selectedDay)
                showsDot: root.shouldShowDot(day.date)
                onClicked: {
                    model.selectDay(day.date)
                    SheetStack.dismiss()
                }
            }
        }
    }
}
