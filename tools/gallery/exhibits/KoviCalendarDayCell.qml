import QtQuick
import DesignSystem
import Exhibits
import TovuCalendarUI
import TovuKoviUIKit

// A day of the kit's calendars over the ring of its goals, which fills once all of them are reached.
CalendarDayButton {
    id: root

    property bool showsDot: false
    // A week strip writes the weekday's letter here.
    property string dayText: day.number
    readonly property bool isCompleted: goals.count > 0 && goals.achieved >= goals.count

    outlineHeight: 56

    DayGoals { id: goals; date: root.day.date }

    contentItem: Item {
        Rectangle {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 4
            width: 26
            height: 22
            radius: 11
            color: root.isSelected ? Theme.kit.gray9 : root.day.isToday || root.hovered ? Theme.kit.gray2 : "transparent"
            AppText {
                anchors.centerIn: parent
                text: root.dayText
                style: "calloutEmphasized"
                color: root.isSelected ? Theme.kit.gray1 : root.day.isToday ? Theme.kit.gray9 : Theme.kit.gray6
            }
        }
        Item {
            anchors.horizontalCenter: parent.horizontalCenter
            y: 30
            width: 25
            height: 25
            visible: root.day.hasStarted

            DailyGoalsRoundedView {
                visible: !root.isCompleted
                count: goals.count
                achieved: goals.achieved
            }
            PathStroke {
                anchors.fill: parent
                visible: root.isCompleted
                shape: PathStroke.SoftSquare
                lineWidth: 0
                fillColor: TovuKoviUIKitConfig.primaryColor
            }
            Rectangle {
                anchors.centerIn: parent
                width: 5
                height: 5
                radius: 2.5
                visible: root.showsDot
                color: root.isCompleted ? Theme.text.contrast : TovuKoviUIKitConfig.primaryColor
            }
        }
    }
}
