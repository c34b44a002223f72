import QtQuick
import DesignSystem

// A symbol by its name, as large as the square it stands in.
Text {
    property string name
    property real size: 24

    width: size
    height: size
    text: name ? Symbols.glyph(name) : ""
    textFormat: Text.PlainText
    font.family: Symbols.family
    font.pixelSize: Math.max(1, size)
    color: Theme.text.primary
    horizontalAlignment: Text.AlignHCenter
    verticalAlignment: Text.AlignVCenter
    Accessible.ignored: true
}
