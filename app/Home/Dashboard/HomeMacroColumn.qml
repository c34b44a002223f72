import QtQuick
import DesignSystem

// A macronutrient: what was eaten of it, and how much of the target that is.
Column {
    id: root

    property string title
    property string value
    property real progress: 0
    property color color
    property bool isRoomy: false

    spacing: isRoomy ? 8 : 4
    Spoken.text: title + " " + value

    AppText {
        width: parent.width
        text: root.title
        style: root.isRoomy ? "calloutEmphasized" : "subheadline2"
        color: Theme.text.secondary
        elide: Text.ElideRight
    }
    RoundedBox {
        width: parent.width
        height: root.isRoomy ? 8 : 6
        radius: height / 2
        color: Theme.surface.neutral300
        RoundedBox {
            width: parent.width * Math.max(0, Math.min(1, root.progress))
            height: parent.height
            radius: height / 2
            color: root.color
            Behavior on width { NumberAnimation { duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic } }
        }
    }
    AppText {
        width: parent.width
        text: root.value
        style: root.isRoomy ? "headline" : "calloutEmphasized"
        fontSizeMode: Text.HorizontalFit
        minimumPixelSize: 8
    }
}
