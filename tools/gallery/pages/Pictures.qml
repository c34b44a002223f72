import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame" as Frame

Column {
    id: page
    spacing: 24

    component Sheet: Flow {
        id: sheet
        property string folder
        property var names
        property real size: 56
        property color tint
        width: parent.width
        spacing: 16
        Repeater {
            model: sheet.names
            Picture {
                required property string modelData
                name: sheet.folder + modelData
                width: sheet.size
                height: sheet.size
                tint: sheet.tint
                darkGround: Theme.dark
            }
        }
    }

    Frame.Example {
        label: "Foods"
        Sheet {
            folder: "Settings/icons/"
            names: ["apple", "avocado", "beef", "cabbage", "celery", "egg", "fish", "gluten", "lactose", "lamb", "lupinus",
                "meat", "milk", "mushroom", "mussel", "mustard", "nut", "offal", "pastas", "peanut", "pepper", "pork",
                "poultry", "sesame", "shrimp", "soja", "tomato", "wine", "zucchini"]
        }
    }
    Frame.Example {
        label: "Water"
        Sheet { folder: "Home/"; names: ["glass-full", "glass-full", "glass-full", "glass-empty", "glass-empty"]; size: 28 }
    }
    Frame.Example {
        label: "Kinds of dishes, and the mark of Nomivo"
        Sheet { names: ["Kovi/kovi-breakfast", "Kovi/kovi-lunch", "Kovi/kovi-dessert", "Kovi/kovi-snack", "Common/logo-nutrition"] }
    }
    Frame.Example {
        label: "In one colour"
        Sheet {
            tint: Theme.brand.brand500
            size: 32
            names: ["Meals/Filters/Calories/calories-1", "Meals/Filters/Calories/calories-3", "Meals/Filters/Calories/calories-5",
                "Meals/Filters/Calories/calories-7", "Meals/Filters/PreparationTime/time-15",
                "Meals/Filters/PreparationTime/time-30", "Meals/Filters/PreparationTime/time-45",
                "Meals/Filters/PreparationTime/time-60"]
        }
        Sheet {
            tint: Theme.semantic.protein
            size: 32
            names: ["Settings/icons/poultry", "Settings/icons/gluten", "Settings/icons/avocado", "Common/like-ico"]
        }
    }
    Frame.Example {
        label: "Tiles"
        Flow {
            width: parent.width
            spacing: 12
            Repeater {
                model: ["breakfast", "lunch", "dinner", "snack"]
                Picture {
                    required property string modelData
                    name: "Meals/Placeholder/" + modelData
                    width: 170
                    height: 72
                    fills: true
                }
            }
        }
    }
    Frame.Example {
        label: "Plates"
        Sheet {
            size: 112
            names: ["meal_bowl", "top_pasta", "meal_salmon", "meal_chicken", "meal_pancakes", "meal_prep", "meal_mash",
                "meal_salmon_tomato", "meal_spread"]
        }
    }
    Frame.Example {
        label: "Onboarding"
        Sheet {
            folder: "Onboarding/"
            size: 170
            names: ["scan-meal", "water-glass", "protein-meal", "food", "changing-habits", "cooking-home", "lose-weight",
                "maintain-weight", "gain-weight", "gain-muscle", "pellix-scan", "pellix-track", "pellix-meals",
                "macronutrients", "water", "plan-lose-weight", "plan-maintain-weight", "plan-gain-weight", "plan-gain-muscle"]
        }
    }
    Frame.Example {
        label: "Programs"
        Sheet {
            folder: "Programs/"
            size: 170
            names: ["standard", "bikini", "cardio", "detox", "exams", "family", "fertility", "pregnancy", "senior", "sport",
                "stopSmoking", "transit", "wedding", "winter"]
        }
    }
    Frame.Example {
        label: "Advent calendar"
        Sheet {
            folder: "AdventCalendar/"
            size: 170
            names: ["calendar-art", "row-background", "gift-pattern", "gift-bow", "gift-pink", "gift-pink-large", "holly"]
        }
    }
}
