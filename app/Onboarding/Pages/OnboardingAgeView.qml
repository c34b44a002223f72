import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

AgeInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "age"
    onValidated: age => { if (coordinator.setAge(age)) coordinator.goToNextPage(page) }
}
