import QtQuick
import DesignSystem
import TovuKoviUIKit

// Two answers side by side.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Delete the activity"; onClicked: card.open() }
    PopupCard {
        id: card
        title: "Delete this activity?"
        subtitle: "The 320 kcal it burned are taken from your day."
        confirmButton: "Delete"
        dismissButton: "Keep"
        destructive: true
    }
    Component.onCompleted: card.open()
}
