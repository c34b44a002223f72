import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// While a meal is looked at: its photo or description, and what to do when nothing came of it.
NavPage {
    id: root
    objectName: "foodAnalysis"

    // What is analysed.
    required property var value
    required property AddFoodCoordinator coordinator
    readonly property bool hasFailed: run.failure !== FoodAnalysisRun.None
    // Somebody goes: there is nothing more to say.
    property bool isLeft: false

    function leave() {
        isLeft = true
        run.cancel()
    }

    extendsBelowBar: true
    // That of the screen it comes from
    implicitHeight: StackView.index > 0 ? StackView.view.get(StackView.index - 1).implicitHeight : 0
    backgroundColor: Theme.surface.neutral100
    StackView.onDeactivating: leave()
    SheetStack.onClosing: leave()
    Component.onCompleted: run.start()

    FoodAnalysisRun {
        id: run
        coordinator: root.coordinator
        data: root.value
    }
    Item {
        anchors.fill: parent

        ShimmeringText {
            anchors { fill: parent; margins: 24; topMargin: root.barHeight; bottomMargin: caption.height + 48 }
            visible: !root.value.isPhoto
            text: root.value.text
            running: visible && !root.hasFailed
        }
        ScanningPhoto {
            anchors { fill: parent; bottomMargin: caption.height + 56 }
            visible: root.value.isPhoto
            photo: root.value.photo
            paused: root.hasFailed
        }
        AppText {
            id: caption
            anchors { bottom: parent.bottom; bottomMargin: 56; horizontalCenter: parent.horizontalCenter }
            visible: !root.hasFailed
            text: qsTrId("Analyzing the meal")
            style: "title4"
        }
    }
    FoodAnalysisErrorSheet {
        failure: run.failure
        onForgotten: run.forgetFailure()
        onRetryCapture: if (!root.isLeft) root.coordinator.goBack()
        onRetry: if (!root.isLeft) run.start()
        onSwitchMethod: method => root.coordinator.open(method)
    }
}
