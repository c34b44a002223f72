import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// One way to add food, and what comes of it: the analysis, and at the root of a run the review.
NavStack {
    id: root

    required property AddFoodCoordinator coordinator
    // By its raw value; empty for the review.
    required property string method
    property Component reviewPage: null

    function begin() {
        switch (method) {
        case "describeFood": return showFirst(describing)
        case "searchFood": return showFirst(searching)
        case "takePhoto": return showFirst(camera, { coordinator: coordinator, mode: FoodCameraMode.Photo })
        case "scanBarcode": return showFirst(camera, { coordinator: coordinator, mode: FoodCameraMode.Barcode })
        }
        showFirst(reviewPage)
    }
    function showFirst(page, properties) {
        if (depth === 0)
            push(page, properties || {}, StackView.Immediate)
        else
            restart(page, properties)
    }
    // By its file: cameras are only for those who want one.
    readonly property url camera: Qt.resolvedUrl("Camera/FoodCameraView.qml")

    Component.onCompleted: begin()
    destinations: [
        NavDestination {
            type: "FoodAnalysisData"
            FoodAnalysisView { coordinator: root.coordinator }
        },
        NavDestination {
            type: "QList<RMDraftedFood>"
            page: root.reviewPage
        }
    ]

    Component {
        id: describing
        DescribeFoodView {
            title: root.coordinator.isForToday ? "" : root.coordinator.mealText
            onSubmit: text => root.coordinator.analyzeText(text)
        }
    }
    Component {
        id: searching
        SearchFoodView {
            id: search
            mealType: root.coordinator.mealType
            mealText: root.coordinator.mealText
            // What was picked lies in the review then.
            holdsFood: StackView.status === StackView.Active && viewModel.selectedResults.count > 0
            onDiscarded: root.coordinator.discardPicked()
            viewModel: SearchFoodViewModel {
                id: found
                onSelectionChanged: root.coordinator.keepPicked(found)
                // Not again while the review comes in or the sheet goes.
                onAdd: {
                    if (search.StackView.status === StackView.Active && root.method)
                        Storing.succeeded(root.coordinator.handle(found))
                }
            }
        }
    }
}
