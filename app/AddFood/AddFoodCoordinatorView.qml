import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// One run of adding food, as the content of a large sheet, which it closes in the end.
FocusScope {
    id: root

    required property int behavior
    // The text of an AnalyticsOrigin.
    required property string origin
    property int method: AddFoodMethod.SearchFood
    // Of AddFoodBehavior.StraightToMeal.
    property int mealType: 0
    property date day

    focus: true

    AddFoodCoordinator {
        id: coordinator
        behavior: root.behavior
        method: root.method
        mealType: root.mealType
        day: root.day
        origin: root.origin
        onDrafted: {
            if (moreFood.isOpen) {
                review.reload()
                moreFood.close()
            } else {
                stack.push(reviewPage)
            }
        }
        onWriteFailed: Storing.tellFailure()
        onDismiss: root.SheetStack.dismiss()
    }
    NavStack {
        id: stack
        anchors.fill: parent
        focus: true
        initialItem: SearchFoodView {
            // What was picked lies in the review then.
            holdsFood: stack.depth === 1 && viewModel.selectedResults.count > 0
            viewModel: SearchFoodViewModel {
                id: search
                // Not again while the review comes in.
                onAdd: if (stack.depth === 1) coordinator.handle(search)
            }
        }
    }
    AddFoodResultViewModel {
        id: review
        origin: root.origin
        method: AddFoodEntries.reportedName(root.method)
    }
    Component {
        id: reviewPage
        AddFoodResultView {
            viewModel: review
            onAddFood: moreFood.open()
            onDone: root.SheetStack.dismiss()
        }
    }
    // More food for the review
    Sheet {
        id: moreFood
        kind: Sheet.Large
        name: qsTrId("meal_addFood")
        SearchFoodView {
            viewModel: SearchFoodViewModel {
                id: moreSearch
                onAdd: if (moreFood.isOpen) coordinator.handle(moreSearch)
            }
        }
    }
}
