import QtQuick
import DesignSystem

// The surface of a card. With `clickable` the whole card is a button around the buttons inside it; its
// `text` is then the accessible name. Cards in one row grow to the same height, content at the top.
PressScale {
    id: root

    property bool clickable: false
    property real shadowRadius: 6
    property real shadowY: 2

    padding: 16
    radius: 16
    hoverEnabled: clickable
    pressedScale: clickable ? 0.95 : 1
    focusPolicy: clickable ? Qt.StrongFocus : Qt.NoFocus
    // Else only what stands on it is read.
    Accessible.ignored: !clickable

    background: CardSurface { shadowBlur: root.shadowRadius; shadowY: root.shadowY }
}
