import Nomivo.Views

// The round "+" of a card.
GlassButton {
    size: GlassButton.Mini
    symbol: "plus"
    text: qsTrId("Add")
}
