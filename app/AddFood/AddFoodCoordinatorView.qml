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
    // Of no meaning to AddFoodBehavior.DraftReview.
    property int method: AddFoodMethod.SearchFood
    // Of AddFoodBehavior.StraightToMeal.
    property int mealType: 0
    property date day
    // What is shown once this is gone.
    readonly property var nextRoute: run.offersFavorite ? { name: "favoritesPopup", properties: { meal: mealType, day: day } } : null

    function finish() {
        ScreenReader.say(qsTrId("food_logged_spoken"))
        SheetStack.dismiss()
    }

    focus: true
    implicitHeight: picker.implicitHeight

    AddFoodCoordinator {
        id: run
        behavior: root.behavior
        method: root.method
        mealType: root.mealType
        day: root.day
        origin: root.origin
        onDrafted: review.reload()
        onRecognized: (name, energy, trackedFoodId) =>
            ToastQueue.show(Qt.resolvedUrl("LoggedFoodToast.qml"),
                            { text: name, detail: energy, trackedFoodId: trackedFoodId }, ToastStyle.Standard, 5000)
        onDismiss: root.finish()
    }
    AddFoodResultViewModel {
        id: review
        origin: root.origin
        method: root.behavior === AddFoodBehavior.DraftReview ? "" : AddFoodEntries.reportedName(root.method)
    }
    AddFoodPickerView {
        id: picker
        anchors.fill: parent
        focus: true
        coordinator: run
        method: run.rootMethod
        path: run.rootPath
        reviewPage: AddFoodResultView {
            // What lies on the path tells only that it is to be shown.
            property var value
            viewModel: review
            onAddFood: method => run.open(method)
            onDone: root.SheetStack.dismiss()
        }
        Connections {
            target: run
            function onRootOpened() { picker.begin() }
        }
    }
    // More food for the review
    Sheet {
        kind: Sheet.Page
        name: qsTrId("meal_addFood")
        item: run.sheetMethod
        onDismissed: run.closeSheet()

        AddFoodPickerView {
            coordinator: run
            method: run.sheetMethod
            path: run.sheetPath
        }
    }
}
