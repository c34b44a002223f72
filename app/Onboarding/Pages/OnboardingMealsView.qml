import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

MealsInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "times"
    onValidated: times => { if (coordinator.setMealTimes(times)) coordinator.goToNextPage(page) }
}
