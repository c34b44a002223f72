import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

WeightInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "weightKg"
    onUnitChanged: isMetric => coordinator.toggleUnit(isMetric, page)
    onValidated: weight => { if (coordinator.setWeight(weight)) coordinator.goToNextPage(page) }
}
