import QtQuick
import TovuKoviUIKit
import Nomivo.Base

// The celebration of goals as a toast.
GoalCelebrationView {
    required property AppCoordinatorViewModel coordinator

    onGoalCompleted: goal => coordinator.reportGoal(goal)
    onAllCompleted: coordinator.reportAllGoals()
}
