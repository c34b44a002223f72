import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// The quantity editor as a sheet. It is open while `item` holds a QuantityEditContext, and stays open after a
// confirmation until the owner takes that back, so that a quantity that could not be stored can be tried again:
//
//     QuantityEditorSheet {
//         item: viewModel.quantityEdit
//         onConfirm: (serving, quantity) => viewModel.applyQuantity(serving, quantity)
//         onDismissed: viewModel.cancelQuantity()
//     }
Sheet {
    id: root

    signal change(var serving, real quantity)
    // With what a screen reader is to say, where nothing else does.
    signal confirm(var serving, real quantity, string spoken)

    // Which food it is and what the quantity comes to, for an owner whose screen the sheet may cover.
    property string foodName
    property string foodText
    // Typed on the owner's screen, which opened it with that.
    property string firstDigit

    name: foodName || qsTrId("quantity_title")

    FocusScope {
        focus: true
        implicitHeight: column.height

        Column {
            id: column
            width: parent.width

            Column {
                x: 16
                width: parent.width - 32
                topPadding: 20
                visible: root.foodName
                spacing: 2
                AppText {
                    width: parent.width
                    text: root.foodName
                    style: "headline"
                    elide: Text.ElideRight
                }
                AppText {
                    width: parent.width
                    text: root.foodText
                    style: "subheadline"
                    color: Theme.text.secondary
                    elide: Text.ElideRight
                }
            }
            QuantityEditor {
                width: parent.width
                servings: root.presentedItem.servings
                serving: root.presentedItem.serving
                quantity: root.presentedItem.quantity
                firstDigit: root.firstDigit
                onChange: (serving, quantity) => root.change(serving, quantity)
                onConfirm: (serving, quantity, spoken) => {
                    if (root.isOpen)
                        root.confirm(serving, quantity, spoken)
                }
            }
        }
    }
}
