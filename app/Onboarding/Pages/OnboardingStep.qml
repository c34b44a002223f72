import QtQuick
import Nomivo.Onboarding
import Nomivo.Views

// What every page of the questionnaire has in common.
OnboardingPage {
    id: root

    required property OnboardingCoordinatorViewModel coordinator
    // An OnboardingCoordinatorViewModel.Page
    required property int page

    // Goes on once the answer is kept: next(coordinator.setName(name))
    function next(isStored = true) {
        if (isStored)
            coordinator.goToNextPage(page)
    }
}
