import QtQuick
import DesignSystem
import "../frame"

Column {
    id: root
    spacing: 24

    component Screen: Item {
        id: screen
        property real scrolled: 0
        width: Math.min(root.width, 361)
        height: 240
        clip: true
        Rectangle { anchors.fill: parent; color: Theme.background.primary; border.color: Theme.border.gray30 }
        Flickable {
            id: list
            anchors.fill: parent
            contentHeight: rows.height
            contentY: screen.scrolled
            Column {
                id: rows
                width: parent.width
                topPadding: 56
                bottomPadding: 72
                Repeater {
                    model: 12
                    AppText { required property int index; x: 16; height: 32; text: "Row " + (index + 1) }
                }
            }
        }
        BarSurface { flickable: list; width: parent.width; height: 48 }
        AppText { x: 16; y: 14; text: "Journal"; style: "headlineEmphasized" }
        BarSurface { flickable: list; edge: Qt.BottomEdge; width: parent.width; height: 56; anchors.bottom: parent.bottom }
        AppButton { x: 16; width: parent.width - 32; anchors.bottom: parent.bottom; anchors.bottomMargin: 8; small: true; text: "Add food" }
    }

    Example { label: "At rest"; Screen {} }
    Example { label: "Scrolled"; Screen { scrolled: 70 } }
}
