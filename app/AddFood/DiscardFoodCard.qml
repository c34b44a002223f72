import TovuKoviUIKit

// Asks before food that was chosen, but not logged, is thrown away.
PopupCard {
    title: qsTrId("Discard food?")
    subtitle: qsTrId("All food you added will be discarded.")
    destructive: true
    confirmButton: qsTrId("Discard")
    dismissButton: qsTrId("Cancel")
}
