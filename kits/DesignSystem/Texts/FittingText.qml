import QtQuick
import DesignSystem

// One line that follows the reader's text size as far as it has room, and never gets smaller than its style.
AppText {
    fontSizeMode: Text.HorizontalFit
    minimumPixelSize: Typography.font(style).pixelSize
    elide: Text.ElideRight
}
