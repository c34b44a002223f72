import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// The questionnaire: one page at a time, in a column in the middle of a wide window, below the way that is done.
FocusScope {
    id: root

    required property OnboardingCoordinatorViewModel viewModel

    readonly property bool isRoot: viewModel.path.count === 0
    readonly property Item page: stack.currentItem?.page ?? null

    // Processing leaves nothing to go back to, and neither does the first page of the first start. A new plan can be
    // refused at any time.
    function showsBar(page) {
        return page !== OnboardingCoordinatorViewModel.Processing
               && (viewModel.context === OnboardingCoordinatorViewModel.RecalculatePlan || page !== viewModel.root)
    }

    // What the bar's first button does
    function leave() { isRoot ? viewModel.cancel() : stack.back() }

    focus: true
    Keys.onEscapePressed: event => {
        event.accepted = bar.shown
        if (bar.shown)
            leave()
    }

    Rectangle {
        anchors.fill: parent
        color: root.page?.background ?? Theme.background.primary
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 300 } }
    }
    // Nothing below is reached.
    MouseArea { anchors.fill: parent; acceptedButtons: Qt.AllButtons; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }

    NavStack {
        id: stack
        anchors.fill: parent
        focus: true
        path: root.viewModel.path
        initialItem: OnboardingScreen { value: root.viewModel.root; host: root }
        destinations: NavDestination {
            type: "OnboardingCoordinatorViewModel::Page"
            OnboardingScreen { host: root }
        }
    }

    Item {
        id: bar
        readonly property bool shown: root.showsBar(root.viewModel.currentPage)
        width: OnboardingColumn.width(root.width, root.height, root.page?.wideWidth ?? 1040)
        anchors.horizontalCenter: parent.horizontalCenter
        y: 8
        height: 44
        opacity: shown ? 1 : 0
        enabled: shown
        visible: opacity > 0
        Behavior on opacity { EaseMotion { time: 250 } }

        IconButton {
            objectName: "back"
            anchors { left: parent.left; leftMargin: 16; verticalCenter: parent.verticalCenter }
            symbol: root.isRoot ? "xmark" : "chevron.left"
            text: root.isRoot ? qsTrId("common_action_close") : qsTrId("common_action_back")
            onClicked: {
                stack.forceActiveFocus(Qt.OtherFocusReason) // Enter then goes on, not further back.
                root.leave()
            }
        }
        OnboardingProgressBar {
            anchors.centerIn: parent
            visible: root.viewModel.currentPage !== OnboardingCoordinatorViewModel.Plan // Nothing is left.
            progress: root.viewModel.progress
        }
        IconButton {
            objectName: "skip"
            anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
            visible: root.viewModel.canSkip && root.viewModel.currentPage !== OnboardingCoordinatorViewModel.Plan
            symbol: "forward.end.fill"
            text: qsTrId("Skip")
            onClicked: root.viewModel.skip()
        }
    }
    Connections {
        target: root.viewModel
        function onAnswerNotStored() { Storing.tellFailure() }
    }
}
