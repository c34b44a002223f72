import QtQuick
import Nomivo.Onboarding

WeightTargetInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "weeks"
    goal: coordinator.goal
    onLearnMore: story => coordinator.reportStory(story)
    onValidated: weeks => { if (coordinator.setTimeToGoal(weeks)) coordinator.goToNextPage(page) }
}
