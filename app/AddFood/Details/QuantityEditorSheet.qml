import QtQuick
import TovuKoviUIKit
import Nomivo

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
    signal confirm(var serving, real quantity)

    name: qsTrId("quantity_title")

    QuantityEditor {
        servings: root.presentedItem.servings
        serving: root.presentedItem.serving
        quantity: root.presentedItem.quantity
        onChange: (serving, quantity) => root.change(serving, quantity)
        onConfirm: (serving, quantity) => {
            if (root.phase !== Sheet.Closing)
                root.confirm(serving, quantity)
        }
    }
}
