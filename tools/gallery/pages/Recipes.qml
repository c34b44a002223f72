import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit
import Nomivo.AddFood
import Nomivo.Program
import Nomivo.Recipes
import Nomivo.Views
import "../frame"

// Parts of recipes and meals, without any records.
Column {
    id: root

    spacing: 24

    Example {
        label: "Tabs that follow a row of cards"
        TabsCell {
            width: parent.width
            elements: ["Breakfast", "Lunch", "Dinner", "Snacks", "Drinks"]
            index: cards.elementIndex
            offsetPercent: cards.offsetPercent
            onPicked: index => cards.show(index)
        }
        CarouselCell {
            id: cards
            x: -16
            width: parent.width + 32
            height: 120
            margin: 16
            itemWidth: 200
            model: 5
            delegate: Rectangle { width: 200; height: 120; radius: 16; color: Theme.brand.brand100 }
        }
    }
    Example {
        label: "Kinds of recipes"
        RecipesFilterViewModel { id: search }
        Grid {
            id: kinds
            width: parent.width
            columns: 2
            spacing: 12
            Repeater {
                model: search.groups[0].filters
                MealCategoryCell {
                    required property mealFilter modelData
                    width: (kinds.width - 12) / 2
                    category: modelData
                }
            }
        }
    }
    Example {
        label: "A recipe on its way, and one without a picture"
        BigRecipeCard { width: parent.width; maxHeight: 160; isLoading: true }
        RecipePicture { width: 160; height: 160 }
    }
    Example {
        label: "A food that is added and changed in place"
        FoodInfoCell { width: parent.width; name: "Oatmeal"; subtitle: "Home Mill" }
        FoodInfoCell { width: parent.width; name: "Oatmeal"; subtitle: "2 cups (162 g)"; isAdded: true; hasQuantity: true }
        FoodInfoCell { width: parent.width; name: "Sunday breakfast"; subtitle: "Oatmeal, Banana • 260 kcal"; hasActions: true }
    }
    Example {
        label: "What is good in a food"
        ProductDetailsBoostersRow { width: parent.width; names: ["Iron", "Vitamin C", "Fiber"] }
    }
}
