import QtQuick
import DesignSystem

// What water is for.
OnboardingIllustration {
    background: Theme.blue.blue100
    picture: "Onboarding/water"
    title: qsTrId("onboarding.waterInfos.title")
    subtitle: qsTrId("onboarding.waterInfos.subtitle")
    variant: "primaryBlue"
}
