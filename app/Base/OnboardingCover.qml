import QtQuick
import DesignSystem
import Nomivo.Base
import Nomivo.Onboarding

// The questionnaire over everything else, which it uncovers in the end.
Loader {
    id: root

    required property FirstStart firstStart

    active: opacity > 0
    opacity: firstStart.isOpen ? 1 : 0
    Behavior on opacity { EaseMotion { time: 300 } }
    focus: firstStart.isOpen

    sourceComponent: FocusScope {
        focus: true
        OnboardingCoordinatorView {
            anchors.fill: parent
            focus: true
            enabled: !root.firstStart.isPreparing
            viewModel: root.firstStart.questionnaire
        }
        WebFunnelPreparingOverlay {
            anchors.fill: parent
            shown: root.firstStart.isPreparing
        }
    }
}
