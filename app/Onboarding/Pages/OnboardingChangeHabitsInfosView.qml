import QtQuick
import DesignSystem

// Habits change slowly.
OnboardingIllustration {
    background: Theme.brand.brand100
    picture: "Onboarding/changing-habits"
    pictureSize: Qt.size(300, 300)
    title: qsTrId("onboarding.changeHabitsInfos.title")
    variant: "primaryGreen"
}
