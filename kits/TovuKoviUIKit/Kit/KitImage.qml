import QtQuick
import DesignSystem
import TovuKoviUIKit

// The background of a workout, or the logo of an app of the family, by its name.
ShadedBox {
    id: root

    property string name
    readonly property bool isLogo: name.startsWith("Kovi/")
    readonly property var look: KitImages.look(name)

    implicitWidth: isLogo ? 40 : 160
    implicitHeight: isLogo ? 40 : 100
    radius: isLogo ? height / 2 : 16
    clip: !isLogo
    color: root.look.start
    endColor: root.look.end
    horizontal: true

    AppIcon {
        visible: root.isLogo
        anchors.centerIn: parent
        name: root.look.symbol
        size: root.height * 0.6
        color: "white"
    }
    AppIcon {
        visible: !root.isLogo
        x: root.width - width * 0.85
        y: (root.height - height) / 2
        name: root.look.symbol
        size: root.height * 1.3
        color: "white"
        opacity: 0.22
    }
}
