import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Recipes

// A kind of recipe as a tile with a picture.
PressScale {
    id: root

    required property mealFilter category
    // By a RecipeFamily
    readonly property string picture: ["dinner", "snack", "lunch", "breakfast"][category.value] ?? "snack"

    text: category.title
    implicitHeight: width * 0.42

    Item {
        width: root.width
        height: root.height
        Picture { anchors.fill: parent; name: "Meals/Placeholder/" + root.picture; fills: true; radius: root.radius }
        Rectangle { anchors.fill: parent; radius: root.radius; color: Qt.alpha("black", 0.35) }
        Text {
            x: 16
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - 32
            text: root.text.toUpperCase()
            textFormat: Text.PlainText
            font: Typography.face("bold", 14 + Theme.textGrowth, 1.3)
            color: "white"
            elide: Text.ElideRight
        }
    }
}
