import QtQuick
import DesignSystem

// An emoji, as large as the square it stands in.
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
