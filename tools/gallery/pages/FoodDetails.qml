import QtQuick
import DesignSystem
import Nomivo.AddFood
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Quantity editor of a food without servings"
        Rectangle {
            width: parent.width
            height: editor.implicitHeight
            radius: 24
            color: Theme.background.elevatedPrimary
            QuantityEditor { id: editor; width: parent.width; servings: []; serving: undefined; quantity: 150 }
        }
    }
    Example {
        label: "While a food is on its way"
        ProductDetailsLoadingView { }
    }
    Example {
        label: "Toasts of a new favourite"
        FavoriteToastView { name: "Avocado" }
    }
}
