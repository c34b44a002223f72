import QtQuick
import Nomivo.Onboarding

// Makes the plan anew, over whatever is below. Leaving it in any way but by its last page changes nothing.
FocusScope {
    id: root

    signal closed()

    readonly property RecalculatePlanFlow flow: RecalculatePlanFlow { onEnded: root.closed() }

    focus: true
    Keys.onEscapePressed: { }
    // Another tab, by hand or by a link.
    onVisibleChanged: if (!visible) flow.cancel()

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
