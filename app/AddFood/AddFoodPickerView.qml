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
        const page = method === "describeFood" ? describing : method === "searchFood" ? searching : reviewPage
        if (depth === 0)
            push(page, {}, StackView.Immediate)
        else
            restart(page)
    }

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
        DescribeFoodView { onSubmit: text => root.coordinator.analyzeText(text) }
    }
    Component {
        id: searching
        SearchFoodView {
            id: search
            // What was picked lies in the review then.
            holdsFood: StackView.status === StackView.Active && viewModel.selectedResults.count > 0
            viewModel: SearchFoodViewModel {
                id: found
                // Not again while the review comes in or the sheet goes.
                onAdd: {
                    if (search.StackView.status === StackView.Active && root.method)
                        Storing.succeeded(root.coordinator.handle(found))
                }
            }
        }
    }
}
