import Nomivo.Views

// The round "+" of a card.
GlassButton {
    objectName: "add"
    size: GlassButton.Mini
    symbol: "plus"
}
