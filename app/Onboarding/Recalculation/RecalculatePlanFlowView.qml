import QtQuick
import TovuKoviUIKit
import Nomivo.Onboarding

// Makes the plan anew, as the content of a full Sheet. Leaving it in any way but by its last page changes nothing.
FocusScope {
    id: root

    readonly property RecalculatePlanFlow flow: RecalculatePlanFlow { onEnded: root.SheetStack.dismiss() }

    focus: true
    Keys.onEscapePressed: { } // Nothing ends it while the plan is being made.

    OnboardingCoordinatorView {
        anchors.fill: parent
        focus: true
        viewModel: root.flow.questionnaire
    }
    Connections {
        target: root.Window.window
        function onClosing() { root.flow.cancel() }
    }
}
