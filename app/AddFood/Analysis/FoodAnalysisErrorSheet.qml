import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// Says why an analysis brought nothing, and how to go on. What was chosen follows once the sheet is gone; without a
// choice it leads back to the photo or text.
Sheet {
    id: root

    property int failure: FoodAnalysisRun.None
    property var chosen: null

    signal forgotten()
    signal retryCapture()
    signal retry()
    signal switchMethod(int method)

    function choose(action) {
        chosen = action
        forgotten()
    }

    name: qsTrId("Analyzing the meal")
    item: failure === FoodAnalysisRun.None ? undefined : failure
    onAboutToOpen: chosen = null
    onDismissed: forgotten()
    onClosed: (chosen ?? retryCapture)()

    FoodAnalysisErrorSheetContent {
        id: content

        readonly property int failure: root.presentedItem ?? FoodAnalysisRun.AnalysisFailed

        states: [
            State {
                when: content.failure === FoodAnalysisRun.NoFoodInPhoto
                PropertyChanges {
                    target: content
                    symbol: "cart.fill.badge.questionmark"
                    title: qsTrId("analysisError.notFood.title")
                    subtitle: qsTrId("analysisError.notFood.subtitle")
                    primaryTitle: qsTrId("analysisError.retakePhoto")
                    secondaryTitle: qsTrId("Describe meal")
                }
            },
            State {
                when: content.failure === FoodAnalysisRun.HardToGuess
                PropertyChanges {
                    target: content
                    symbol: "photo.badge.exclamationmark"
                    title: qsTrId("analysisError.hardToGuess.title")
                    subtitle: qsTrId("analysisError.hardToGuess.subtitle")
                    primaryTitle: qsTrId("analysisError.retakePhoto")
                }
            },
            State {
                when: content.failure === FoodAnalysisRun.NoFoodInText
                PropertyChanges {
                    target: content
                    symbol: "cart.fill.badge.questionmark"
                    title: qsTrId("analysisError.noFoodInText.title")
                    subtitle: qsTrId("analysisError.noFoodInText.subtitle")
                    primaryTitle: qsTrId("analysisError.rewriteDescription")
                    secondaryTitle: qsTrId("Search food")
                }
            }
        ]
        symbol: "network.slash"
        title: qsTrId("analysisError.failed.title")
        subtitle: qsTrId("analysisError.failed.subtitle")
        primaryTitle: qsTrId("Retry")
        onPrimaryClicked: root.choose(failure === FoodAnalysisRun.AnalysisFailed ? root.retry : root.retryCapture)
        onSecondaryClicked: {
            const method = failure === FoodAnalysisRun.NoFoodInPhoto ? AddFoodMethod.DescribeFood : AddFoodMethod.SearchFood
            root.choose(() => root.switchMethod(method))
        }
    }
}
