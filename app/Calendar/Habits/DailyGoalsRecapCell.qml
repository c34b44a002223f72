import QtQuick
import DesignSystem
import TovuCalendarUI
import Nomivo.Calendar
import Nomivo.Views

// The last seven days with their goals, and the days in a row that were complete.
HomeCard {
    id: root

    readonly property DailyGoalsRecapCellViewModel viewModel: DailyGoalsRecapCellViewModel { }

    component Streak: Column {
        property int days
        property string caption
        width: (root.availableWidth - 12) / 2
        spacing: 4
        Spoken.text: caption + ", " + days + " " + unit.text
        Row {
            spacing: 4
            AppText { id: number; text: parent.parent.days; style: "title2" }
            AppText {
                id: unit
                anchors.baseline: number.baseline
                text: qsTrId("profile.dailyGoals.days", parent.parent.days)
                style: "callout"
                color: Theme.text.secondary
            }
        }
        AppText { width: parent.width; text: parent.caption; style: "callout"; color: Theme.text.secondary; wrapMode: Text.Wrap }
    }

    Column {
        width: root.availableWidth
        spacing: 16

        Item {
            width: parent.width
            height: help.height
            CardTitle { anchors.verticalCenter: parent.verticalCenter; symbol: "Symbols/goals"; title: qsTrId("daily.goals") }
            GoalsHelp { id: help; anchors.right: parent.right }
        }
        Row {
            width: parent.width
            Repeater {
                model: root.viewModel.days
                HomeTopCalendarDayCell {
                    required property calendarDay modelData
                    width: root.availableWidth / 7
                    height: 62
                    day: modelData
                    progress: root.viewModel.goals.progress(modelData.date)
                    showWeekday: true
                    marksCompletion: true
                    Spoken.text: day.name + ", " + progress.text
                }
            }
        }
        Row {
            spacing: 12
            Streak { objectName: "currentStreak"; days: root.viewModel.currentDaysStreak; caption: qsTrId("profile.dailyGoals.currentStreak") }
            Streak { objectName: "longestStreak"; days: root.viewModel.longestDaysStreak; caption: qsTrId("profile.dailyGoals.longestStreak") }
        }
    }
}
