import QtQuick
import DesignSystem

// For who cooks.
OnboardingIllustration {
    background: Theme.brand.brand100
    picture: "Onboarding/cooking-home"
    pictureSize: Qt.size(320, 260)
    title: qsTrId("onboarding.cookingInfos.title")
    subtitle: qsTrId("onboarding.cookingInfos.subtitle")
}
