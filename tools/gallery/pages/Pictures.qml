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
}
