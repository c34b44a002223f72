import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo

// One run of adding food, as the content of a large Sheet, which it closes in the end:
//
//     Sheet {
//         kind: Sheet.Large
//         AddFoodCoordinatorView { behavior: AddFoodBehavior.ResultConfirmation; origin: "main button" }
//         onClosed: …
//     }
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
        onMealNeeded: usualMeal => mealChoice.ask(usualMeal)
        onWriteFailed: ToastQueue.showText(qsTrId("common_write_failed"), "exclamationmark.triangle.fill")
        onDismiss: root.SheetStack.dismiss()
    }
    NavStack {
        anchors.fill: parent
        focus: true
        initialItem: SearchFoodView {
            viewModel: SearchFoodViewModel {
                id: search
                onAdd: coordinator.handle(search)
            }
        }
    }
    MealChoiceSheet {
        id: mealChoice
        onChosen: mealType => coordinator.chooseMeal(mealType)
    }
}
