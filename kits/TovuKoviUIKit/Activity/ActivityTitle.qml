import QtQuick
import DesignSystem

// The kind of a workout in a bar.
Item {
    id: root

    property string icon
    property string name

    implicitHeight: row.height
    Accessible.role: Accessible.Heading
    Accessible.name: name

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 8
        AppIcon {
            anchors.verticalCenter: parent.verticalCenter
            name: root.icon
            size: 22
            color: Theme.kit.gray9
        }
        AppText {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, root.width - 30)
            text: root.name
            style: "headline"
            color: Theme.kit.gray9
            wrapMode: Text.Wrap
            maximumLineCount: 2
            elide: Text.ElideRight
        }
    }
}
