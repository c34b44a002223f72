import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

HeightInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "heightCm"
    onUnitChanged: isMetric => coordinator.toggleUnit(isMetric, page)
    onValidated: height => { if (coordinator.setHeight(height)) coordinator.goToNextPage(page) }
}
