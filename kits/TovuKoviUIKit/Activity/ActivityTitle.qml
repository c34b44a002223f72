import QtQuick
import DesignSystem

// The kind of a workout in a bar.
Item {
    id: root

    property string icon
    property string name

    implicitHeight: row.height
    Accessible.role: Accessible.Heading
    Spoken.text: name

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 8
        AppIcon {
            id: picture
            anchors.verticalCenter: parent.verticalCenter
            visible: root.width > 130 // between two long buttons the name matters more
            name: root.icon
            size: 22
            color: Theme.kit.gray9
        }
        AppText {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, root.width - (picture.visible ? 30 : 0))
            leftPadding: 0
            rightPadding: 0
            text: root.name
            style: "headline"
            color: Theme.kit.gray9
            wrapMode: Text.Wrap
            horizontalAlignment: picture.visible ? Text.AlignLeft : Text.AlignHCenter
            maximumLineCount: 2
            elide: Text.ElideRight
        }
    }
}
