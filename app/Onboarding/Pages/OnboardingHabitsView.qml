import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// What helps with the goal that was chosen.
OnboardingStep {
    id: root

    background: Theme.brand.brand100
    bottomBar: ContinueButton { onClicked: root.next() }

    Spacer { }
    OnboardingHeader { title: root.coordinator.habitsTitle(); style: "title1" }
    Spacer { minimum: 24; Layout.maximumHeight: 48 }
    CardSurface {
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.preferredHeight: 160
        Layout.maximumHeight: width * 0.8
        radius: 24
        shadowBlur: 28
        shadowY: 8
        Picture { anchors { fill: parent; margins: 20 } name: root.coordinator.habitsPicture() }
    }
    Spacer { }
}
