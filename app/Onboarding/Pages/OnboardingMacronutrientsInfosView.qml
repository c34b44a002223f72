import QtQuick
import DesignSystem
import TovuKoviUIKit

// What the macronutrients are.
OnboardingIllustration {
    background: Theme.orange.orange100
    picture: "Onboarding/macronutrients"
    pictureSize: Qt.size(335, 261)
    title: qsTrId("onboarding.macronutrientsInfos.title")
    subtitle: qsTrId("onboarding.macronutrientsInfos.subtitle")
    variant: "primaryOrange"

    labels: [
        GlassCapsule { x: 167 - 88 - width / 2; y: 130 - 55 - height / 2; picture: "Onboarding/gluten-ico"; text: qsTrId("onboarding.macronutrientsInfos.carbs") },
        GlassCapsule { x: 167 + 100 - width / 2; y: 130 - height / 2; picture: "Onboarding/fat-ico"; text: qsTrId("onboarding.macronutrientsInfos.fat") },
        GlassCapsule { x: 167 - 80 - width / 2; y: 130 + 68 - height / 2; picture: "Onboarding/proteins-ico"; text: qsTrId("onboarding.macronutrientsInfos.proteins") }
    ]
}
