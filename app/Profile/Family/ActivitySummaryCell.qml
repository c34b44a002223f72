import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile

// A meal or a workout, below its day when it is the first one of it.
Column {
    id: root

    required property activitySummary summary
    readonly property bool isDrawn: !summary.tintColor
    readonly property color tint: isDrawn ? "transparent" : Theme.kit[summary.tintColor]

    spacing: 12
    topPadding: summary.dayTitle ? 12 : 0
    bottomPadding: 12

    AppText {
        visible: text
        text: root.summary.dayTitle
        style: "calloutEmphasized"
        color: Theme.text.secondary
        Accessible.role: Accessible.Heading
    }
    Item {
        width: root.width
        height: Math.max(52, texts.height)
        Spoken.text: root.summary.title + ", " + root.summary.subtitle

        Rectangle {
            id: tile
            anchors.verticalCenter: parent.verticalCenter
            width: 52
            height: 52
            radius: 16
            color: Theme.background.secondary
            AppIcon { anchors.centerIn: parent; name: root.isDrawn ? "" : root.summary.image; size: 26; color: Theme.dark ? root.tint : Qt.darker(root.tint, 1.25) }
            Picture { anchors.centerIn: parent; name: root.isDrawn ? root.summary.image : ""; width: 40; height: 40 }
            Rectangle {
                x: parent.width - width + 5
                y: parent.height - height + 5
                width: 20
                height: 20
                radius: 10
                visible: logo.name
                color: Theme.background.primary
                KitImage { id: logo; anchors { fill: parent; margins: 2 } name: root.summary.koviAppIcon }
            }
        }
        Column {
            id: texts
            anchors { left: tile.right; leftMargin: 16; right: arrow.left; rightMargin: 12; verticalCenter: parent.verticalCenter }
            spacing: 4
            AppText { width: parent.width; text: root.summary.title; style: "bodyEmphasized"; elide: Text.ElideRight }
            AppText { width: parent.width; text: root.summary.subtitle; style: "callout"; color: Theme.text.secondary; elide: Text.ElideRight }
        }
        AppIcon {
            id: arrow
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            name: root.summary.arrowImage
            size: 20
            color: Theme.text.tertiary
        }
    }
}
