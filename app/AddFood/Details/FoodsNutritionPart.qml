import Nomivo.AddFood

// The nutrients of several foods together, as a part of another feature's page.
ProductDetailsNutritionCard {
    id: root

    required property var foods // of Food

    readonly property FoodsNutrition nutrition: FoodsNutrition { foods: root.foods }
    rows: nutrition.rows
}
