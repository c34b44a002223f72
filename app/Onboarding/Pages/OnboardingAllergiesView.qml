import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

AllergiesInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    // Who comes back finds what was chosen before.
    Component.onCompleted: exclusions = coordinator.allergies
    onValidated: exclusions => { if (coordinator.setAllergies(exclusions)) coordinator.goToNextPage(page) }
}
