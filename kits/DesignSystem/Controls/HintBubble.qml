import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// What Hints says, above its button or below one at the window's upper edge.
ToolTip {
    id: root

    readonly property bool isHigh: parent.mapToItem(null, 0, 0).y < implicitHeight + 12

    y: isHigh ? parent.height + 6 : -implicitHeight - 6
    margins: 8
    horizontalPadding: 10
    verticalPadding: 6
    closePolicy: Popup.NoAutoClose
    contentItem: AppText { text: root.text; style: "callout"; color: Theme.background.primary }
    background: Rectangle { radius: 8; color: Theme.text.primary }
}
