import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The page of a recipe or of a planned meal: its picture, its figures, and what is needed for it. What else belongs
// to it stands inside, below the ingredients.
PicturePage {
    id: root

    required property DishViewModel viewModel
    property string trackTitle: qsTrId("track_this_recipe")
    // Between the button that logs the dish and its ingredients
    property Component middle
    default property alias more: moreColumn.data

    readonly property SheetCoordinator coordinator: SheetCoordinator { }

    function logFood() {
        const foods = viewModel.foods
        const properties = { mealType: viewModel.mealType, origin: viewModel.origin }
        if (foods.length === 1)
            coordinator.show("logFood", Object.assign({ food: foods[0] }, properties))
        else if (foods.length > 1)
            coordinator.show("logMeal", Object.assign({ foods: foods }, properties))
    }

    heading: viewModel.name
    picture: RecipePicture { cornerRadius: root.cornerRadius; imageUrl: root.viewModel.imageUrl }
    figures: [
        RecipeBadge { symbol: "flame"; text: root.viewModel.calories },
        RecipeBadge { symbol: "clock"; text: root.viewModel.prepTime },
        RecipeBadge { symbol: "thermometer.medium"; text: root.viewModel.cookTime }
    ]
    trailing: FavoriteButton {
        objectName: "favorite"
        fill: Theme.surface.cardBackground
        isFavorite: root.viewModel.isFavorite
        onClicked: {
            if (Storing.succeeded(root.viewModel.toggleFavorite()) && root.viewModel.isFavorite)
                ToastQueue.show(Routes.find("favoriteToast").address, { name: root.viewModel.name, imageUrl: root.viewModel.imageUrl },
                                ToastStyle.Dimming, 2000)
        }
    }

    sections: [
        DishBoostersRow {
            width: root.width
            visible: root.viewModel.boosters.length > 0
            title: root.viewModel.boostersTitle
            names: root.viewModel.boostersText
            onClicked: boosters.open()
        },
        Rectangle {
            x: 16
            width: root.width - 32
            height: 1
            visible: root.viewModel.boosters.length > 0
            color: Theme.border.gray30
        },
        Item { width: 1; height: 18 },
        DishTrackRow {
            objectName: "logDish"
            x: 16
            width: root.width - 32
            title: root.trackTitle
            figures: root.viewModel.trackText
            macros: root.viewModel.macros
            onClicked: root.logFood()
        },
        Item { width: 1; height: 25 },
        Loader {
            width: root.width
            active: root.middle
            visible: active
            sourceComponent: root.middle
        },
        DishIngredients { width: root.width; viewModel: root.viewModel },
        Column { id: moreColumn; width: root.width },
        RouteSheet { coordinator: root.coordinator },
        Sheet {
            id: boosters
            kind: Sheet.Large
            name: qsTrId("Meals.boosters.title")
            MealBoostersView { rows: root.viewModel.boosters }
        }
    ]
}
