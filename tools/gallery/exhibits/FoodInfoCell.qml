import QtQuick
import DesignSystem
import Nomivo.AddFood

// A row that adds a food to a meal, and changes how much of it there is.
Item {
    id: root

    property string name
    property string subtitle
    property bool isAdded: false
    property bool hasQuantity: false
    property bool hasActions: false
    property bool isBusy: false

    signal toggled()
    signal quantityChanged(int quarters)
    signal actionsClicked()

    implicitHeight: 64
    enabled: !isBusy

    Column {
        anchors.verticalCenter: parent.verticalCenter
        width: buttons.x - 12
        spacing: 2
        AppText { width: parent.width; text: root.name; style: "calloutEmphasized"; elide: Text.ElideRight }
        AppText { width: parent.width; visible: text; text: root.subtitle; style: "subheadline"; color: Theme.text.secondary; elide: Text.ElideRight }
    }
    Row {
        id: buttons
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        spacing: 8
        IconButton { visible: root.hasQuantity; symbol: "Track/quantity-less-ico"; text: qsTrId("quantity_less"); onClicked: root.quantityChanged(-1) }
        IconButton { visible: root.hasQuantity; symbol: "Track/quantity-more-ico"; text: qsTrId("quantity_more"); onClicked: root.quantityChanged(1) }
        IconButton { visible: root.hasActions; symbol: "Common/more-actions-ico"; text: qsTrId("meal_action_more").arg(root.name); onClicked: root.actionsClicked() }
        IconButton {
            symbol: root.isAdded ? "Common/added-ico" : "Common/add-small-ico"
            text: root.isAdded ? qsTrId("meal_action_remove") : qsTrId("Add")
            fill: root.isAdded ? Theme.brand.brand500 : Theme.surface.neutral100
            color: root.isAdded ? Theme.text.contrast : Theme.text.primary
            onClicked: root.toggled()
        }
    }
}
