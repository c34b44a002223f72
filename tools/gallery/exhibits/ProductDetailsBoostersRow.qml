import QtQuick
import DesignSystem

// How many good things are in a food, and which.
RoundedBox {
    id: root

    property int count: names.length
    property var names: []

    implicitHeight: texts.height + 32
    radius: 16
    color: Theme.surface.cardBackground
    Spoken.text: title.text + ", " + line.text

    AppIcon { x: 16; anchors.verticalCenter: parent.verticalCenter; name: "info.circle"; size: 24 }
    Column {
        id: texts
        x: 52
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x - 16
        spacing: 2
        AppText { id: title; text: qsTrId("%lld boosters", root.count); style: "bodyEmphasized" }
        AppText { id: line; width: parent.width; text: root.names.join(", "); style: "subheadline"; color: Theme.text.secondary; elide: Text.ElideRight }
    }
}
