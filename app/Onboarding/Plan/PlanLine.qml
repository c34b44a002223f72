import QtQuick
import DesignSystem

// A line of the plan behind its emoji, or behind a check mark.
Item {
    id: root

    property string emoji
    property string title
    property string detail
    readonly property bool hasDetail: detail

    width: parent ? parent.lineWidth ?? parent.width : implicitWidth
    implicitHeight: Math.max(24, texts.height)

    Emoji {
        visible: root.emoji
        text: root.emoji
        size: 26
        y: root.hasDetail ? 4 : (parent.height - height) / 2
    }
    AppIcon {
        visible: !root.emoji
        name: "checkmark"
        size: 18
        y: 3
        color: Theme.brand.brand500
    }
    Column {
        id: texts
        x: root.emoji ? 40 : 28
        anchors.verticalCenter: parent.verticalCenter
        width: parent.width - x
        spacing: 2
        AppText {
            width: parent.width
            text: root.title
            style: root.hasDetail ? "headline" : "body"
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            visible: text
            text: root.detail
            style: "callout"
            color: Theme.solid.neutral600
            wrapMode: Text.Wrap
        }
    }
}
