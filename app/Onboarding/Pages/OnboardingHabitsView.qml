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
    layoutDirection: isWide ? Qt.RightToLeft : Qt.LeftToRight
    bottomBar: ContinueButton { onClicked: root.next() }

    Spacer { visible: !root.isWide }
    OnboardingHeader { title: root.coordinator.habitsTitle(); style: "title1"; isBeside: root.isWide }
    Spacer { visible: !root.isWide; minimum: 24; Layout.maximumHeight: 48 }
    CardSurface {
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.preferredWidth: 1
        Layout.preferredHeight: 160
        Layout.maximumHeight: width * 0.8
        radius: 24
        shadowBlur: 28
        shadowY: 8
        Picture { anchors { fill: parent; margins: 20 } name: root.coordinator.habitsPicture() }
    }
    Spacer { visible: !root.isWide }
}
