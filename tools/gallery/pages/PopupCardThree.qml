import QtQuick
import DesignSystem
import TovuKoviUIKit

// Three answers, one below the other.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Camera"; onClicked: card.open() }
    PopupCard {
        id: card
        title: "The camera can't be used"
        subtitle: "Nomivo needs it to read barcodes. You can allow it in the settings, or type the name of the food."
        confirmButton: "Open settings"
        dismissButton: "Search by name"
        cancelButton: "Not now"
    }
    Component.onCompleted: card.open()
}
