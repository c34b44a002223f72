import TovuKoviUIKit
import Nomivo.Views

// A round "+" with the ways to add food.
GlassButton {
    id: root
    objectName: "addFood"

    // The text of an AnalyticsOrigin.
    required property string origin

    signal chosen(int method)

    size: GlassButton.Mini
    symbol: "plus"
    text: qsTrId("Add food")
    onClicked: menu.openAt(root)

    readonly property LazyMenu menu: LazyMenu {
        AddFoodMenu {
            origin: root.origin
            onChosen: method => root.chosen(method)
        }
    }
}
