import QtQuick
import DesignSystem
import TovuKoviUIKit

// A row's menu: symbols, a submenu with the present choice ticked, and what deletes in red.
Item {
    id: root

    property int meal: 1

    implicitHeight: 500

    IconButton { id: button; anchors.right: parent.right; symbol: "ellipsis"; text: "More"; onClicked: menu.openAt(button) }
    AppText { anchors.verticalCenter: button.verticalCenter; text: "Greek yoghurt with honey"; style: "headline" }

    AppMenu {
        id: menu
        AppMenuItem { text: "Set quantity"; symbol: "pencil" }
        AppMenuItem { text: "Add to favourites"; symbol: "heart" }
        AppMenu {
            title: "Move to"
            symbol: "fork.knife"
            Repeater {
                model: ["Breakfast", "Lunch", "Dinner", "Snack"]
                AppMenuItem {
                    required property string modelData
                    required property int index
                    text: modelData
                    ticked: root.meal === index
                    onTriggered: root.meal = index
                }
            }
        }
        AppMenuSeparator { }
        AppMenuItem { text: "Delete"; symbol: "trash"; destructive: true }
    }
    Component.onCompleted: Qt.callLater(() => menu.openAt(button))
}
