import QtQuick
import DesignSystem

// An emoji in a square, with the room around it that the typeface gives.
Image {
    property string text
    property real size: 24

    width: size
    height: size
    source: EmojiPictures.source(text)
    sourceSize: Qt.size(size * Screen.devicePixelRatio, size * Screen.devicePixelRatio)
    asynchronous: true
    Accessible.ignored: true
}
