import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The ways to add food; a single one is taken without asking:
//
//     IconButton { id: add; symbol: "plus"; text: qsTrId("Add food"); onClicked: menu.openAt(add) }
//     AddFoodMenu { id: menu; origin: "home"; onChosen: method => home.addFood(method) }
AppMenu {
    id: root

    // The text of an AnalyticsOrigin.
    required property string origin
    // That of the main button, which every tab has: from the other end, and its opening is reported.
    property bool isMain: false
    property var entries: AddFoodEntries.all

    signal chosen(int method)

    takesOnlyEntry: true
    onAboutToShow: {
        if (isMain)
            AddFoodEntries.reportOpening(origin)
    }

    Instantiator {
        model: root.isMain ? Array.from(root.entries).reverse() : root.entries
        delegate: AppMenuItem {
            id: entry
            objectName: ["takePhoto", "searchFood", "describeFood", "scanBarcode"][modelData.method]
            required property var modelData
            text: modelData.title
            keys: root.isMain && modelData.method === AddFoodMethod.SearchFood ? "Ctrl+F" : ""
            leading: Rectangle {
                width: 30
                height: 30
                radius: 15
                color: Theme.solid.label5
                AppIcon { anchors.centerIn: parent; name: entry.modelData.symbol; size: 18 }
            }
            onTriggered: {
                AddFoodEntries.reportChoice(root.origin, modelData.method)
                root.chosen(modelData.method)
            }
        }
        onObjectAdded: (index, object) => root.insertItem(index, object)
        onObjectRemoved: (index, object) => root.removeItem(object)
    }
}
