import TovuKoviUIKit

// Closes the sheet around it.
CloseButton {
    diameter: 44
    color: "#1a1a1a"
    fill: "#ccffffff"
}
