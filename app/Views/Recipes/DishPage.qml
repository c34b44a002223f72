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

    heading: viewModel.figures.name
    picture: RecipePicture { cornerRadius: root.cornerRadius; imageUrl: root.viewModel.figures.imageUrl }
    figures: [
        RecipeBadge { symbol: "flame"; text: root.viewModel.figures.calories },
        RecipeBadge { symbol: "clock"; text: root.viewModel.figures.prepTime },
        RecipeBadge { symbol: "thermometer.medium"; text: root.viewModel.figures.cookTime },
        RecipeBadge { symbol: "hourglass"; text: root.viewModel.figures.waitTime }
    ]
    trailing: FavoriteButton {
        objectName: "favorite"
        fill: Theme.surface.cardBackground
        isFavorite: root.viewModel.isFavorite
        onClicked: {
            if (Storing.succeeded(root.viewModel.toggleFavorite()) && root.viewModel.isFavorite)
                ToastQueue.show(Routes.find("favoriteToast").address, { name: root.viewModel.figures.name, imageUrl: root.viewModel.figures.imageUrl },
                                ToastStyle.Dimming, 2000)
        }
    }

    aside: Column {
        topPadding: root.isWide ? root.barHeight + 8 : 0
        bottomPadding: 32
        Item { id: asidePlace; x: 16; width: parent.width - 32; height: root.isWide ? track.height : 0 }
        Column { id: moreColumn; width: parent.width }
    }
    sections: [
        Row {
            objectName: "warning"
            x: 16
            width: root.mainWidth - 32
            visible: root.viewModel.warning
            topPadding: 10
            spacing: 8
            Spoken.text: root.viewModel.warning
            AppIcon { id: sign; name: "exclamationmark.triangle.fill"; size: 22; color: Theme.semantic.status.critical }
            AppText {
                objectName: "warningText"
                width: parent.width - sign.width - parent.spacing
                text: root.viewModel.warning
                style: "headlineEmphasized"
                wrapMode: Text.Wrap
            }
        },
        DishBoostersRow {
            width: root.mainWidth
            visible: root.viewModel.figures.boosters.length > 0
            title: root.viewModel.figures.boostersTitle
            names: root.viewModel.figures.boostersText
            onClicked: boosters.open()
        },
        Hairline {
            x: 16
            width: root.mainWidth - 32
            visible: root.viewModel.figures.boosters.length > 0
        },
        Item { width: 1; height: 18 },
        Item {
            id: trackPlace
            x: 16
            width: root.mainWidth - 32
            height: root.isWide ? 0 : track.height + 25
            DishTrackRow {
                id: track
                objectName: "logDish"
                parent: root.isWide ? asidePlace : trackPlace
                width: parent.width
                title: root.trackTitle
                figures: root.viewModel.figures.trackText
                macros: root.viewModel.figures.macros
                onClicked: root.logFood()
            }
        },
        Loader {
            width: root.mainWidth
            active: root.middle
            visible: active
            sourceComponent: root.middle
        },
        DishIngredients { width: root.mainWidth; viewModel: root.viewModel },
        RouteSheet { coordinator: root.coordinator },
        Sheet {
            id: boosters
            kind: Sheet.Large
            name: qsTrId("Meals.boosters.title")
            MealBoostersView { rows: root.viewModel.figures.boosters }
        }
    ]
}
