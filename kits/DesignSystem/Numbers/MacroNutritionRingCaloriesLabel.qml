import QtQuick
import DesignSystem

// Calories over their unit, for the middle of a ring.
Column {
    id: root

    property string caloriesText
    property string unitText
    // Inside the ring's line
    property real maximumWidth: 74

    spacing: -5
    Spoken.text: caloriesText + " " + unitText

    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(implicitWidth, root.maximumWidth)
        text: root.caloriesText
        style: "title2"
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 9
        horizontalAlignment: Text.AlignHCenter
    }
    AppText {
        anchors.horizontalCenter: parent.horizontalCenter
        text: root.unitText
        style: "calloutEmphasized"
        color: Theme.text.tertiary
    }
}
