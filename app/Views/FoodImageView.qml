import QtQuick
import DesignSystem
import Nomivo.Views

// The square picture of a food: its photo, else its emoji on a tint of its category's colour.
Item {
    id: root

    enum Size { Small, Regular, ExtraLarge }

    property url imageUrl
    property string emoji
    property color categoryColor: Theme.solid.neutral300
    property real cornerRadius: 12
    property int size: FoodImageView.Regular

    readonly property real side: size === FoodImageView.Small ? 48 : size === FoodImageView.Regular ? 56 : 160

    implicitWidth: side
    implicitHeight: side
    Accessible.ignored: true

    Image {
        id: photo
        readonly property bool there: status === Image.Ready && implicitWidth > 1
        anchors.fill: parent
        // A dish stands on a ground of its own, a product on white.
        readonly property bool isDish: root.imageUrl.toString().includes("/pictures/recipes/")
        source: isDish ? RemotePictures.filling(root.imageUrl, root.cornerRadius / root.side)
                       : RemotePictures.whole(root.imageUrl, 8 / root.side, root.cornerRadius / root.side)
        sourceSize: Qt.size(root.side * Screen.devicePixelRatio, root.side * Screen.devicePixelRatio)
        asynchronous: true
    }
    Loader {
        anchors.fill: parent
        active: !photo.there
        sourceComponent: photo.status === Image.Loading ? loading : noImage
    }
    Component {
        id: loading
        Shimmer { radius: root.cornerRadius }
    }
    Component {
        id: noImage
        Rectangle {
            radius: root.cornerRadius
            color: root.emoji ? Qt.rgba(root.categoryColor.r, root.categoryColor.g, root.categoryColor.b, 0.16)
                              : Theme.solid.neutral300
            Emoji {
                anchors.centerIn: parent
                text: root.emoji
                size: root.side * 0.56
            }
            AppIcon {
                anchors.centerIn: parent
                visible: !root.emoji
                name: "Common/logo-nutrition"
                size: 24
                color: Theme.solid.neutral600
            }
        }
    }
}
