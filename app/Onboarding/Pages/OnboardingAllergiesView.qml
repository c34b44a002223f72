import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

AllergiesInputView {
    required property OnboardingCoordinatorViewModel coordinator
    required property int page

    answer: "exclusions"
    onValidated: exclusions => { if (coordinator.setAllergies(exclusions)) coordinator.goToNextPage(page) }
}
