import QtQuick
import DesignSystem

// Darkens the foot of a picture, so that white texts can be read on it.
Item {
    ShadedBox {
        anchors.bottom: parent.bottom
        width: parent.width
        height: Math.min(190, parent.height)
        radius: 16
        upperRadius: height < parent.height ? 0 : radius
        color: "#03171618"
        endColor: "#e6171618"
    }
}
