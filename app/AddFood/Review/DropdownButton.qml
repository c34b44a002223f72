import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// A small button whose text can be chosen anew.
AbstractButton {
    id: root

    property real maximumWidth: 240
    // Shown where the text is too wide
    property string shortText

    implicitWidth: Math.min(maximumWidth, label.implicitWidth + 4 + 16 + 20)
    implicitHeight: 28 + Theme.textGrowth
    focusPolicy: Qt.StrongFocus
    opacity: down ? 0.6 : 1
    Accessible.name: text

    TextMetrics {
        id: whole
        font: label.font
        text: root.text
    }

    contentItem: Item {
        AppText {
            id: label
            x: 12
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, root.width - 40)
            text: root.shortText && whole.advanceWidth > root.maximumWidth - 40 ? root.shortText : root.text
            style: "subheadline"
            elide: Text.ElideRight
        }
        AppIcon {
            anchors { right: parent.right; rightMargin: 8; verticalCenter: parent.verticalCenter }
            name: "chevron.down"
            size: 16
            color: Theme.text.tertiary
        }
    }
    background: Rectangle {
        radius: 8
        color: Theme.background.primary
        FocusRing { shown: root.visualFocus; gap: 2 }
    }
}
