import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// A meal of the plan by the picture of its main course.
PressScale {
    id: root

    required property plannedMeal meal
    readonly property int count: meal.recipeIds.length

    text: [meal.name, meal.dishes, meal.calories, meal.duration].filter(part => part).join(", ")
    enabled: count > 0
    focusPolicy: ListView.isCurrentItem || activeFocus ? Qt.StrongFocus : Qt.ClickFocus

    RecipePicture {
        width: root.width
        height: root.height
        visible: root.count > 0
        imageUrl: root.meal.imageUrl
    }
    Rectangle {
        width: root.width
        height: root.height
        radius: 16
        visible: root.count === 0
        color: Theme.brand.brand100
        Picture { anchors.centerIn: parent; width: 96; height: 96; name: root.meal.placeholder }
    }
    PictureVeil { width: root.width; height: root.height; textHeight: texts.height + 22 }
    PictureBadge {
        x: 12
        y: 12
        visible: root.count > 1
        symbol: "fork.knife"
        text: root.count
    }
    Column {
        id: texts
        x: 14
        y: root.height - height - 14
        width: root.width - 28
        spacing: 3
        FittingText { width: parent.width; text: root.meal.name; style: "title3"; color: "white" }
        AppText {
            width: parent.width
            text: root.meal.dishes
            style: "callout"
            color: "#e6ffffff"
            wrapMode: Text.Wrap
            maximumLineCount: 3
            elide: Text.ElideRight
        }
        Flow {
            width: parent.width
            topPadding: 6
            spacing: 6
            PictureBadge { symbol: "flame"; text: root.meal.calories }
            PictureBadge { visible: root.meal.duration; symbol: "clock"; text: root.meal.duration }
        }
    }
}
