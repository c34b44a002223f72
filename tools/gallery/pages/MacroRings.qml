import QtQuick
import DesignSystem
import "../frame"

Column {
    id: root

    function shares(carbs, protein, fat) {
        return [{ fraction: carbs, color: Theme.semantic.carbs }, { fraction: protein, color: Theme.semantic.protein },
                { fraction: fat, color: Theme.semantic.fat }]
    }

    spacing: 24

    Example {
        label: "On a disc, plain, without protein, empty"
        Flow {
            width: parent.width
            spacing: 24
            MacroNutritionRing {
                width: 140; height: 140; showBackground: true; lineWidth: 12
                segments: root.shares(0.5, 0.3, 0.2)
                MacroNutritionRingCaloriesLabel { caloriesText: "1,840"; unitText: "kcal" }
            }
            MacroNutritionRing {
                width: 140; height: 140
                segments: root.shares(0.45, 0.2, 0.35)
                MacroNutritionRingCaloriesLabel { caloriesText: "512"; unitText: "kcal" }
            }
            MacroNutritionRing {
                width: 96; height: 96; lineWidth: 8
                segments: root.shares(0.6, 0, 0.4)
                AppText { text: "62 g"; style: "headlineEmphasized" }
            }
            MacroNutritionRing {
                width: 96; height: 96; lineWidth: 8; showBackground: true
                MacroNutritionRingCaloriesLabel { caloriesText: "0"; unitText: "kcal" }
            }
        }
    }
}
