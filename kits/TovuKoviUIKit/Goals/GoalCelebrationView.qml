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
    // Whether the day is summed up in the end
    property alias sumsUp: celebration.sumsUp
    // Of the capsule around it.
    readonly property real capsuleScale: celebration.bounces ? 1.1 : 1
    readonly property bool fills: celebration.fills
    // It keeps its size from the first goal to the recap.
    readonly property real longestText: {
        let longest = 0
        for (let i = 0; i < goals.length; ++i)
            longest = Math.max(longest, titleMetrics.advanceWidth(GoalLooks.look(goals[i]).title))
        return Math.ceil(longest) + 1
    }

    signal goalCompleted(int goal)
    signal allCompleted()
    signal finished()

    implicitWidth: Math.max(210, 52 + longestText + 24, recap.implicitWidth + 24)
    implicitHeight: 56
    Component.onCompleted: celebration.start()
    Component.onDestruction: celebration.finishNow()
    // Not a Behavior: the next goal's ring begins empty, it doesn't run back.
    onFillsChanged: {
        filling.stop()
        card.progress = 0
        if (fills)
            filling.start()
    }

    FontMetrics { id: titleMetrics; font: Typography.font("calloutEmphasized", 1, Theme.textGrowth) }
    EaseMotion { id: filling; target: card; property: "progress"; from: 0; to: 1; time: 900 }

    GoalCelebration {
        id: celebration
        onGoalCompleted: goal => root.goalCompleted(goal)
        onAllCompleted: root.allCompleted()
        onFinished: root.finished()
    }
    DailyGoalCardView {
        id: card
        objectName: "goalCard"
        x: 8
        width: root.width - 24
        anchors.verticalCenter: parent.verticalCenter
        opacity: celebration.currentGoal >= 0 && !celebration.showsRecap ? 1 : 0
        goal: Math.max(0, celebration.currentGoal)
        onGoalChanged: ScreenReader.read(card)
        Behavior on opacity { EaseMotion { time: 150 } }
    }
    GoalsRecapView {
        id: recap
        x: 8
        width: root.width - 24
        anchors.verticalCenter: parent.verticalCenter
        opacity: celebration.showsRecap ? 1 : 0
        visible: opacity > 0
        onVisibleChanged: if (visible) ScreenReader.read(recap)
        achieved: celebration.achievedCount
        total: celebration.totalGoalsCount
        // Once the goal's words have gone
        Behavior on opacity {
            SequentialAnimation {
                PauseAnimation { duration: Motion.reduced ? 0 : 150 }
                EaseMotion { time: 200 }
            }
        }
    }
}
