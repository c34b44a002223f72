import TovuKoviUIKit

// Asks before food that was chosen, but not logged, is thrown away.
PopupCard {
    // How many.
    property int foods: 0

    title: qsTrId("Discard food?")
    subtitle: qsTrId("discard.foods", foods)
    destructive: true
    confirmButton: qsTrId("Discard")
    dismissButton: qsTrId("Cancel")
}
