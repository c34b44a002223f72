import QtQuick
import DesignSystem
import TovuKoviUIKit

// Celebrates goals that were just reached, for a toast without a duration. It ends with finished(), also when it
// leaves the screen early.
Item {
    id: root

    property alias goals: celebration.goals
    // The day's goals that were reached before these.
    property alias achievedCount: celebration.achievedCount
    property alias totalGoalsCount: celebration.totalGoalsCount
    // Of the capsule around it.
    readonly property real capsuleScale: celebration.bounces ? 1.1 : 1

    signal goalCompleted(int goal)
    signal allCompleted()
    signal finished()

    implicitWidth: 210
    implicitHeight: 56
    Component.onCompleted: celebration.start()
    Component.onDestruction: celebration.finishNow()

    GoalCelebration {
        id: celebration
        onGoalCompleted: goal => root.goalCompleted(goal)
        onAllCompleted: root.allCompleted()
        onFinished: root.finished()
    }
    DailyGoalCardView {
        x: 8
        width: root.width - 24
        anchors.verticalCenter: parent.verticalCenter
        opacity: celebration.currentGoal >= 0 && !celebration.showsRecap ? 1 : 0
        goal: Math.max(0, celebration.currentGoal)
        progress: celebration.fills ? 1 : 0
        Behavior on opacity { EaseMotion { time: 300 } }
        Behavior on progress {
            enabled: celebration.fills
            EaseMotion { time: 900 }
        }
    }
    GoalsRecapView {
        x: 8
        width: root.width - 24
        anchors.verticalCenter: parent.verticalCenter
        opacity: celebration.showsRecap ? 1 : 0
        achieved: celebration.achievedCount
        total: celebration.totalGoalsCount
        Behavior on opacity { EaseMotion { time: 300 } }
    }
}
