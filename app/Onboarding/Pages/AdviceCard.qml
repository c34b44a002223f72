import QtQuick
import DesignSystem

// What a choice means: a sign, a sentence, advice, and the way to read more.
CardSurface {
    id: root

    property string symbol
    property color symbolColor
    property string title
    property string text
    property string linkText

    signal linkClicked()

    implicitHeight: column.height + 32
    radius: 20
    shadowBlur: 16
    shadowY: 6

    AppIcon {
        x: 16
        y: 16
        name: root.symbol
        size: 28
        color: root.symbolColor
    }
    Column {
        id: column
        x: 56
        y: 16
        width: parent.width - x - 16
        spacing: 4
        AppText {
            width: parent.width
            visible: text
            text: root.title
            style: "headlineEmphasized"
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            text: root.text
            color: Theme.solid.neutral700
            wrapMode: Text.Wrap
        }
        PlainButton {
            objectName: "learnMore"
            visible: root.linkText
            text: root.linkText
            width: label.width
            implicitHeight: label.height + 12
            onClicked: root.linkClicked()
            contentItem: Item {
                AppText {
                    id: label
                    anchors.verticalCenter: parent.verticalCenter
                    text: root.linkText
                    style: "bodyEmphasized"
                    color: Theme.brand.brand500
                }
            }
            background: Item { FocusRing { shown: parent.parent.visualFocus; radius: 6 } }
        }
    }
}
