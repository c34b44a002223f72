import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Recipes side by side.
CarouselCell {
    id: root

    property string cardName

    signal recipeClicked(int id)

    height: 320 + 11 * Theme.textGrowth
    itemWidth: 240
    delegate: SmallRecipeCard {
        required property recipeCard modelData
        objectName: root.cardName
        recipe: modelData
        onClicked: root.recipeClicked(recipe.id)
    }
}
