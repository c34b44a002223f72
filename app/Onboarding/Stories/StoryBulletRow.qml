import QtQuick
import DesignSystem

// One thing of a list, on a card of its own.
Rectangle {
    id: root

    // { tag, isWarning, title, subtitle }
    required property var bullet

    implicitHeight: column.height + 28
    radius: 16
    color: Theme.surface.elevatedCardBackground

    Column {
        id: column
        x: 16
        y: 14
        width: parent.width - 32
        spacing: 4
        Item {
            visible: root.bullet.tag
            width: pill.width
            height: pill.height + 4
            Rectangle {
                id: pill
                width: tag.width + 16
                height: tag.height + 9
                radius: height / 2
                color: root.bullet.isWarning ? Theme.semantic.status.critical : Theme.brand.brand500
                AppText {
                    id: tag
                    anchors.centerIn: parent
                    text: root.bullet.tag
                    style: "subheadlineEmphasized"
                    color: Theme.text.contrast
                }
            }
        }
        AppText {
            width: parent.width
            visible: text
            text: root.bullet.title
            style: "bodyLargeEmphasized"
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            visible: text
            text: root.bullet.subtitle
            color: Theme.solid.neutral700
            wrapMode: Text.Wrap
        }
    }
}
