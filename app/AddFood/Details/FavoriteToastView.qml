import QtQuick
import DesignSystem
import Nomivo.Views

// A toast says that a food is a favourite now: by its picture, else by its name.
Row {
    id: root

    property string name
    property url imageUrl
    readonly property bool hasPicture: imageUrl.toString() !== ""

    topPadding: 8
    bottomPadding: 8
    leftPadding: hasPicture ? 8 : 24
    rightPadding: hasPicture ? 16 : 24
    spacing: 12
    Spoken.text: name + ", " + label.text

    Item {
        visible: root.hasPicture
        width: 40
        height: 40
        Rectangle { anchors.fill: parent; radius: 20; color: Theme.solid.neutral300 }
        Image {
            anchors.fill: parent
            source: RemotePictures.filling(root.imageUrl, 0.5)
            sourceSize: Qt.size(40 * Screen.devicePixelRatio, 40 * Screen.devicePixelRatio)
        }
    }
    Column {
        anchors.verticalCenter: parent.verticalCenter
        spacing: 2
        AppText {
            anchors.horizontalCenter: parent.horizontalCenter
            visible: !root.hasPicture
            width: Math.min(implicitWidth, 260)
            text: root.name
            style: "calloutEmphasized"
            elide: Text.ElideRight
        }
        AppText {
            id: label
            anchors.horizontalCenter: parent.horizontalCenter
            text: qsTrId("Added to Favorites")
            style: "calloutEmphasized"
            color: root.hasPicture ? Theme.text.primary : Theme.text.secondary
        }
    }
}
