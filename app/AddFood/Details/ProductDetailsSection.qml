import QtQuick
import DesignSystem

// A titled part of a page, with room for a button beside the title.
Column {
    id: root

    property alias title: label.text
    property Item accessory: null
    default property alias content: body.data

    spacing: 12
    onAccessoryChanged: {
        if (!accessory)
            return
        accessory.parent = header
        accessory.anchors.right = header.right
        accessory.anchors.verticalCenter = header.verticalCenter
    }

    Item {
        id: header
        width: parent.width
        height: Math.max(label.height, root.accessory ? root.accessory.height : 0)
        AppText {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - (root.accessory ? root.accessory.width + 12 : 0)
            style: "title4Emphasized"
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
    }
    Column {
        id: body
        width: parent.width
        spacing: 8
    }
}
