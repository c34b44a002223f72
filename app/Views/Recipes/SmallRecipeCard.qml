import QtQuick
import DesignSystem
import Nomivo.Views

// A recipe in a row of others: its square picture, and below it name and figures.
PressScale {
    id: root

    property recipeCard recipe
    property bool isLoading: false
    readonly property real side: 240

    text: [recipe.name, recipe.calories, recipe.duration].filter(part => part).join(", ")
    width: side
    height: side + 8 + 72 + 11 * Theme.textGrowth // large names take a third line
    hoverHeight: side
    enabled: !isLoading
    focusPolicy: ListView.isCurrentItem || activeFocus ? Qt.StrongFocus : Qt.ClickFocus

    RecipePicture {
        width: root.side
        height: root.side
        imageUrl: root.recipe.imageUrl
        isLoading: root.isLoading
    }
    Column {
        y: root.side + 8
        width: root.side
        spacing: 4
        AppText {
            width: parent.width
            text: root.recipe.name
            style: "headline"
            wrapMode: Text.Wrap
            maximumLineCount: Theme.textGrowth > 0 ? 3 : 2
            elide: Text.ElideRight
        }
        Row {
            spacing: 12
            RecipeBadge { symbol: "flame"; text: root.recipe.calories }
            RecipeBadge { symbol: "clock"; text: root.recipe.duration }
        }
    }
}
