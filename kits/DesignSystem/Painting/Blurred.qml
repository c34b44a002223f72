import QtQuick
import DesignSystem

// The picture of an item out of focus. Without a graphics card there is none.
Loader {
    required property Item picture // a Loader has a source of its own
    required property real radius

    active: GraphicsCard.draws
    Component.onCompleted: setSource("BlurEffect.qml", { source: picture, radius: radius })
}
