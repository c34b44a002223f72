import QtQuick
import DesignSystem

// A figure behind its symbol, on a picture.
RoundedBox {
    property alias symbol: icon.name
    property alias text: figure.text

    implicitWidth: row.width + 20
    implicitHeight: 28
    radius: 14
    color: "#a6171618"

    Row {
        id: row
        anchors.centerIn: parent
        spacing: 4
        AppIcon { id: icon; anchors.verticalCenter: parent.verticalCenter; visible: name; size: 15; color: "white" }
        AppText {
            id: figure
            anchors.verticalCenter: parent.verticalCenter
            style: "calloutEmphasized"
            color: "white"
            Skeleton.covered: false
        }
    }
}
