import QtQuick
import DesignSystem

// A large figure with its unit, or what stands in its place. Its height is always the same.
Item {
    id: root

    property string number
    property string unit
    property string emptyText: qsTrId("Trends.noData")
    property alias style: figure.style

    implicitWidth: number ? unitText.x + unitText.width : empty.implicitWidth
    implicitHeight: figure.implicitHeight

    RollingNumber {
        id: figure
        objectName: "figure"
        visible: root.number
        text: root.number || "0"
        transformOrigin: Item.BottomLeft
    }
    AppText {
        id: unitText
        anchors.baseline: figure.baseline
        x: figure.width + 4
        visible: root.number
        text: root.unit
        style: "callout"
        color: Theme.text.secondary
    }
    AppText {
        id: empty
        anchors.verticalCenter: parent.verticalCenter
        width: root.width
        visible: !root.number
        text: root.emptyText
        style: "title3Emphasized"
        color: Theme.text.tertiary
        elide: Text.ElideRight
    }
}
