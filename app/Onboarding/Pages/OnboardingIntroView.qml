import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// The first thing that somebody sees: what this is, and that it is about food.
OnboardingStep {
    id: root

    background: Theme.brand.brand100
    spacing: isWide ? 0 : 12
    layoutDirection: isWide ? Qt.RightToLeft : Qt.LeftToRight
    barBelow: about
    bottomBar: ContinueButton {
        text: qsTrId("onboarding.intro.getStarted")
        symbol: "chevron.right"
        symbolTrails: true
        onClicked: root.next()
    }

    Spacer { visible: !root.isWide; Layout.maximumHeight: 40 }
    ColumnLayout {
        id: about
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        Layout.bottomMargin: root.isWide ? 84 : 0 // the button's
        spacing: 12
        Picture {
            Layout.alignment: root.isWide ? Qt.AlignLeft : Qt.AlignHCenter
            Layout.preferredWidth: 56
            Layout.preferredHeight: 56
            name: "Common/logo-nutrition"
        }
        EmphasizedText {
            Layout.fillWidth: true
            markedText: qsTrId("onboarding.intro.title")
            style: "title1"
            emphasisColor: Theme.brand.brand500
            horizontalAlignment: root.isWide ? Text.AlignLeft : Text.AlignHCenter
            Accessible.role: Accessible.Heading
        }
        AppText {
            Layout.fillWidth: true
            text: qsTrId("onboarding.intro.subtitle")
            color: Theme.solid.neutral700
            horizontalAlignment: root.isWide ? Text.AlignLeft : Text.AlignHCenter
            wrapMode: Text.Wrap
        }
    }
    Spacer { visible: !root.isWide; Layout.maximumHeight: 32 }
    OnboardingHero {
        size: Qt.size(400, 400)

        Picture { x: 6; y: 14; width: 190; height: 200; name: "Onboarding/scan-meal" }
        GlassCapsule { x: 52; y: 194; rotation: -3.2; text: root.coordinator.energyText(432); fontSize: 13 }
        Picture { x: 239; y: 10; width: 92; height: 120; name: "Onboarding/water-glass" }
        Picture { x: 200; y: 140; width: 220; height: 200; name: "Onboarding/protein-meal" }
        GlassCapsule { x: Math.min(236, 416 - width); y: 316; rotation: 3; text: qsTrId("onboarding.intro.proteinBoost"); fontSize: 15 }
        MacroNutritionRing {
            x: 58
            y: 278
            width: 102
            height: 102
            rotation: -2.9
            lineWidth: 7
            showBackground: true
            segments: [
                { fraction: 0.183, color: Theme.semantic.carbs },
                { fraction: 0.248, color: Theme.semantic.fat },
                { fraction: 0.473, color: Theme.semantic.protein }
            ]
            AppText {
                width: 76
                text: root.coordinator.energyText(1881)
                style: "calloutEmphasized"
                fontSizeMode: Text.HorizontalFit
                minimumPixelSize: 9
                horizontalAlignment: Text.AlignHCenter
            }
        }
    }
    Spacer { visible: !root.isWide }
}
