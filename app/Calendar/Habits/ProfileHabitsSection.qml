import QtQuick
import DesignSystem
import Nomivo.Calendar
import Nomivo.Views

// How many days in a row were complete, and which days of a month.
HomeSection {
    id: root

    readonly property ProfileHabitsViewModel viewModel: ProfileHabitsViewModel { isActive: root.visible }

    title: qsTrId("Profile.habits.title")
    aside: GoalsHelp { }

    component PageButton: IconButton {
        property int by
        anchors.verticalCenter: parent ? parent.verticalCenter : undefined
        diameter: 32
        onClicked: {
            grid.turn(by)
            ScreenReader.say(root.viewModel.monthTitle)
        }
    }

    Row {
        id: stats
        readonly property real cardWidth: (width - spacing) / 2
        readonly property real cardHeight: Math.max(streak.implicitHeight, complete.implicitHeight)
        width: parent.width
        spacing: 12
        HabitStatCard {
            id: streak
            objectName: "streak"
            width: stats.cardWidth
            height: stats.cardHeight
            value: root.viewModel.streak
            caption: qsTrId("Profile.habits.streak.caption", root.viewModel.streak)
            symbol: "flame.fill"
            color: Theme.default.orange
        }
        HabitStatCard {
            id: complete
            objectName: "completedDays"
            width: stats.cardWidth
            height: stats.cardHeight
            value: root.viewModel.completedDays
            caption: qsTrId("Profile.habits.completed.caption", root.viewModel.completedDays)
            symbol: "checkmark.circle.fill"
            color: Theme.brand.brand500
        }
    }
    CardSurface {
        width: parent.width
        height: month.height + 16
        Column {
            id: month
            width: parent.width
            topPadding: 4
            Item {
                width: parent.width
                height: 48
                AppText {
                    anchors.centerIn: parent
                    text: root.viewModel.monthTitle
                    style: "bodyEmphasized"
                    Accessible.role: Accessible.Heading
                }
                PageButton {
                    objectName: "previousMonth"
                    x: 10
                    symbol: "chevron.left"
                    text: qsTrId("Profile.habits.previousMonth")
                    by: -1
                }
                PageButton {
                    objectName: "nextMonth"
                    x: parent.width - width - 10
                    symbol: "chevron.right"
                    text: qsTrId("Profile.habits.nextMonth")
                    enabled: root.viewModel.canShowNextMonth
                    by: 1
                }
            }
            Hairline { x: 16; width: parent.width - 32; color: Theme.border.separator }
            Item { width: 1; height: 8 }
            MonthCalendarGrid {
                id: grid
                width: parent.width
                pager: root.viewModel.pager
                fitsVisibleMonth: true
                showsAdjacentMonthDays: true
                showsButtons: false
                dayDelegate: HabitDay { habits: root.viewModel }
            }
        }
    }
}
