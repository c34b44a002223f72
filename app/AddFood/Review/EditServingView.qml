import QtQuick
import DesignSystem
import Nomivo.AddFood

// The quantity editor for a draft, as the content of a sheet.
FocusScope {
    id: root

    required property string draftId

    // Stored, or not.
    signal commit(bool written)

    implicitHeight: editor.item ? editor.item.implicitHeight : 320
    focus: true

    EditServingViewModel { id: viewModel; draftId: root.draftId }
    Spinner {
        anchors.centerIn: parent
        running: !editor.active
        width: 32
        height: 32
    }
    Loader {
        id: editor
        width: parent.width
        focus: true
        active: viewModel.quantityEdit !== undefined
        onLoaded: if (root.activeFocus) item.forceActiveFocus(Qt.PopupFocusReason)
        sourceComponent: QuantityEditor {
            servings: viewModel.quantityEdit.servings
            serving: viewModel.quantityEdit.serving
            quantity: viewModel.quantityEdit.quantity
            onConfirm: (serving, quantity) => root.commit(viewModel.commit(serving, quantity))
        }
    }
}
