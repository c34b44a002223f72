import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// The details of a food that is in the diary: saving them changes its entry.
ProductDetailsView {
    id: root

    // The id of the entry
    required property real trackedFoodId
    // The text of an AnalyticsOrigin
    property string origin: "home"

    signal commit()

    viewModel: ProductDetailsViewModel { trackedFoodId: root.trackedFoodId; origin: root.origin }
    addHandler: () => {
        const written = viewModel.addToMeal()
        // A row of the meal says it, as the keyboard comes back to it.
        if (written && origin === "home")
            ScreenReader.say(viewModel.figures.spokenAmount)
        if (written)
            commit()
        return written
    }

    SheetStack.isDismissable: !viewModel.isChanged
    SheetStack.onRefused: discarding.open()

    DiscardFoodCard {
        id: discarding
        title: qsTrId("discard.changes")
        subtitle: qsTrId("discard.changes.text")
        onConfirmed: root.SheetStack.dismiss()
    }
}
