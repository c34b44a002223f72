import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

Column {
    id: root
    spacing: 24

    Example {
        label: "The day's goals, and all of them together"
        Grid {
            columns: root.width > 600 ? 3 : 1
            spacing: 16
            Repeater {
                model: 7
                DailyGoalCardView { required property int index; width: 260; goal: index; progress: index % 3 === 0 ? 1 : index / 10 }
            }
            GoalsRecapView { width: 260; achieved: 3; total: 5 }
        }
    }
    Example {
        label: "Days of a calendar"
        Row {
            spacing: 12
            Repeater {
                model: [[3, 0], [3, 1], [4, 2], [5, 5], [6, 4], [7, 3]]
                DailyGoalsRoundedView { required property var modelData; width: 32; height: 32; count: modelData[0]; achieved: modelData[1] }
            }
        }
    }
    Example {
        label: "Along a soft square: none, half, all, and beyond"
        Row {
            spacing: 16
            Repeater {
                model: [0, 0.5, 1, 1.3]
                CircularProgressView { required property real modelData; progress: modelData }
            }
        }
    }
    Example {
        label: "On widgets"
        RoundedBox {
            width: 361; height: 104; radius: 20; color: Theme.background.secondary
            Row {
                anchors.centerIn: parent
                spacing: 12
                CircularGoalView { progress: 0.6; symbol: "Symbols/water" }
                CircularSteppedProgress { step: 2; stepsCount: 5; symbol: "Symbols/goals" }
                CircularSteppedProgress { step: 4; stepsCount: 4 }
                CircularSteppedProgress {}
            }
        }
    }
}
