import QtQuick
import DesignSystem

// Calories over their unit, for the middle of a ring.
Column {
    id: root

    property string caloriesText
    property string unitText

    spacing: -5
    Accessible.role: Accessible.StaticText
    Accessible.name: caloriesText + " " + unitText

    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        text: root.caloriesText
        style: "title2"
        Accessible.ignored: true
    }
    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        text: root.unitText
        style: "calloutEmphasized"
        color: Theme.text.tertiary
        Accessible.ignored: true
    }
}
