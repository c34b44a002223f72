import QtQuick
import DesignSystem
import Nomivo.Recipes
import Nomivo.Views

// A recipe: what it needs and how it is made. It opens with a record, or with the number of one in the catalogue.
DishPage {
    id: root
    objectName: "recipe"

    property var recipe
    property int recipeId: 0
    property int mealType: -1 // that of the hour, unless it is known
    property string origin: "recipes"

    readonly property RecipeViewModel details: RecipeViewModel {
        recipe: root.recipe
        recipeId: root.recipeId
        mealType: root.mealType
        origin: root.origin
    }
    viewModel: details

    Hairline { x: 16; width: parent.width - 32; visible: !root.isWide }
    AppText {
        x: 16
        topPadding: 20
        bottomPadding: 12
        text: qsTrId("Meals.instructions")
        style: "title3"
        Accessible.role: Accessible.Heading
    }
    Repeater {
        model: root.details.instructions
        Item {
            id: step

            required property int index
            required property string modelData

            objectName: "step"
            width: parent ? parent.width : 0
            height: Math.max(28, words.height) + (root.isWide ? 24 : 18)
            Accessible.role: Accessible.ListItem
            Accessible.name: (index + 1) + ". " + modelData
            activeFocusOnTab: ScreenReader.isThere // to be gone through while one cooks

            FocusRing { shown: step.activeFocus; gap: -4; radius: 12 }

            Rectangle {
                x: 16
                width: 28
                height: 28
                radius: 14
                color: Theme.brand.brand100
                AppText { anchors.centerIn: parent; text: step.index + 1; style: "calloutEmphasized"; color: Theme.brand.brand500 }
            }
            AppText {
                id: words
                x: 58
                y: 3
                width: parent.width - x - 16
                text: step.modelData
                style: "bodyLarge"
                // To be read from where one cooks
                font: Typography.face("medium", (root.isWide ? 19 : 16) + Theme.textGrowth)
                lineHeight: 1.1
                bottomPadding: 0
                wrapMode: Text.Wrap
            }
        }
    }
}
