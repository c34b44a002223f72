import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// A meal of the plan: the picture of its main course, and below it what there is.
PressScale {
    id: root

    required property plannedMeal meal
    required property real pictureHeight
    readonly property int count: meal.recipeIds.length

    text: [meal.name, meal.dishes, meal.calories, meal.duration].filter(part => part).join(", ")
    hoverHeight: pictureHeight
    enabled: count > 0
    focusPolicy: ListView.isCurrentItem || activeFocus ? Qt.StrongFocus : Qt.ClickFocus

    RecipePicture {
        width: root.width
        height: root.pictureHeight
        visible: root.count > 0
        imageUrl: root.meal.imageUrl
    }
    Rectangle {
        width: root.width
        height: root.pictureHeight
        radius: 16
        visible: root.count === 0
        color: Theme.brand.brand100
        Picture { anchors.centerIn: parent; width: 96; height: 96; name: root.meal.placeholder }
    }
    PictureBadge {
        x: 12
        y: 12
        visible: root.count > 1
        symbol: "fork.knife"
        text: root.count
    }
    MealCaption {
        y: root.pictureHeight + 8
        width: root.width
        meal: root.meal
    }
}
