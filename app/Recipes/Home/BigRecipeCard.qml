import QtQuick
import DesignSystem
import Nomivo.Views

// A recipe that fills its place with its picture; name and figures stand on the picture.
PressScale {
    id: root

    property recipeCard recipe
    property string label
    // Of half the page that it stands on
    property real maxHeight: width
    property bool isLoading: false
    // Leaves less room to the name
    property bool isSmall: width < 300

    text: [label, recipe.name, recipe.calories, recipe.duration].filter(part => part).join(", ")
    // However low the page is, the dish can be seen above its name.
    height: Math.min(width, Math.max(maxHeight, texts.height + 144))
    enabled: !isLoading

    RecipePicture {
        width: root.width
        height: root.height
        imageUrl: root.recipe.imageUrl
        isLoading: root.isLoading
    }
    PictureVeil { width: root.width; height: root.height; visible: !root.isLoading; textHeight: texts.height + 16 }
    Column {
        id: texts
        x: 16
        y: root.height - height - 16
        width: root.width - 32
        visible: !root.isLoading
        spacing: 0

        AppText {
            visible: text
            text: root.label
            style: "headline"
            color: "#e6ffffff"
            bottomPadding: 2
        }
        AppText {
            width: parent.width
            text: root.recipe.name
            style: root.isSmall ? "title3" : "title2"
            color: "white"
            wrapMode: Text.Wrap
            lineHeight: 0.86
        }
        Row {
            topPadding: 10
            spacing: 8
            PictureBadge { symbol: "flame"; text: root.recipe.calories }
            PictureBadge { visible: root.recipe.duration; symbol: "clock"; text: root.recipe.duration }
        }
    }
}
