import QtQuick
import DesignSystem

// Darkens the foot of a picture, so that white texts can be read on it, however pale it is.
Item {
    id: root

    // Of the texts, from the foot
    property real textHeight: 90
    readonly property real footHeight: Math.min(Math.ceil(textHeight), height)

    ShadedBox {
        id: fade
        anchors.bottom: foot.top
        width: parent.width
        height: Math.min(40, root.height - root.footHeight)
        upperRadius: height + root.footHeight < root.height ? 0 : 16
        color: "#00171618"
        endColor: foot.color
    }
    ShadedBox {
        id: foot
        anchors.bottom: parent.bottom
        width: parent.width
        height: root.footHeight
        radius: 16
        upperRadius: fade.height > 0 ? 0 : radius
        color: "#80171618"
        endColor: "#d9171618"
    }
}
