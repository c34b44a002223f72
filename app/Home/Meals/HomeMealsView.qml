import QtQuick
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// The day's meals, a card each.
Column {
    id: root

    required property HomeCoordinator coordinator

    readonly property HomeTrackMealsViewModel viewModel: HomeTrackMealsViewModel { }
    // Whose menu is open.
    property var food: null
    property int mealType: 0

    spacing: 12

    Repeater {
        model: root.viewModel.meals
        HomeMealCard {
            required property HomeTrackMealItem modelData
            width: root.width
            meal: modelData
            clickable: true
            onClicked: root.coordinator.showMealRecap(meal.mealType)
            onAddFood: method => root.coordinator.showAddFood(meal.mealType, method)
            onMoreClicked: (food, button) => {
                root.food = food
                root.mealType = meal.mealType
                menu.openAt(button)
            }
        }
    }

    readonly property LazyMenu menu: LazyMenu {
        MealCompositionMenu {
            mealType: root.mealType
            onQuantityClicked: root.coordinator.showProductDetails(root.food.id)
            onMealTypeChosen: type => Storing.succeeded(root.viewModel.changeMealType(root.food.id, type), MealTypes.all[type].movedText)
            onRemoveClicked: Storing.succeeded(root.viewModel.remove(root.food.id), MealTypes.all[root.mealType].removedText)
            onFavoriteClicked: {
                if (Storing.succeeded(root.viewModel.saveAsFavorite(root.food.id)))
                    ToastQueue.showText(qsTrId("meal_favorite_saved"), "heart.fill", ToastStyle.Dimming)
            }
        }
    }
}
