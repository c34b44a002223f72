import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Views

// The details of a food that was found elsewhere, to be logged today: a route.
ProductDetailsView {
    id: root

    required property var food // a Food
    property int mealType: 1
    property string origin

    viewModel: ProductDetailsViewModel { food: root.food; mealType: root.mealType; origin: root.origin }
    addHandler: () => {
        const written = viewModel.addToMeal()
        if (written)
            ToastQueue.showText(viewModel.loggedText, "checkmark")
        return written
    }
}
