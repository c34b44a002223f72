import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// One answer to choose, as a card.
AbstractButton {
    id: root

    // An OnboardingChoiceItem
    required property var item
    property bool isSelected: false
    property bool showsSelectionIndicator: false
    // Choosing it lets go the one that was chosen.
    property bool isExclusive: !showsSelectionIndicator
    property color color: Theme.surface.elevatedCardBackground
    property bool scaledText: false
    // Something to change about a chosen answer, as its time: a button of its own.
    property string detail
    // Return goes on to the next page; Space chooses.
    KeyboardHints.leavesReturn: true

    signal detailClicked()

    implicitHeight: Math.max(72, contentItem.implicitHeight + 32)
    leftPadding: 16
    rightPadding: 16
    text: item.title
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    Accessible.description: item.subtitle
    checkable: true
    autoExclusive: isExclusive
    Spoken.checked: isSelected
    scale: down ? 0.98 : 1
    Behavior on scale { SpringMotion { response: 0.2; damping: 0.85 } }

    contentItem: Item {
        implicitHeight: texts.height

        Item {
            id: mark
            readonly property bool isEmpty: !root.item.emoji && !root.item.symbolName
            width: isEmpty ? 0 : 28
            height: 28
            anchors.verticalCenter: parent.verticalCenter
            Emoji {
                anchors.centerIn: parent
                visible: root.item.emoji
                text: root.item.emoji
                size: 28
            }
            AppIcon {
                anchors.centerIn: parent
                visible: root.item.symbolName && !bars.visible
                name: visible ? root.item.symbolName : ""
                size: 26
                color: Theme.brand.brand500
            }
            SignalBars {
                id: bars
                anchors.centerIn: parent
                visible: root.item.symbolVariableValue > 0
                value: root.item.symbolVariableValue
            }
        }
        Column {
            id: texts
            x: mark.isEmpty ? 0 : mark.width + 12
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width - x - (indicator.visible ? 34 : 0) - (detailButton.visible ? detailButton.width : 0)
            spacing: 2
            AppText {
                width: parent.width
                text: root.item.title
                style: "headline"
                scalable: root.scaledText
                wrapMode: Text.Wrap
            }
            AppText {
                width: parent.width
                visible: text
                text: root.item.subtitle
                style: "callout"
                scalable: root.scaledText
                color: Theme.solid.neutral700
                wrapMode: Text.Wrap
            }
        }
        PlainButton {
            id: detailButton
            objectName: "detail"
            anchors { right: indicator.left; rightMargin: 4; verticalCenter: parent.verticalCenter }
            visible: root.detail
            implicitWidth: detailRow.width + 20
            implicitHeight: 40
            text: root.detail
            onClicked: root.detailClicked()
            contentItem: Item {
                Row {
                    id: detailRow
                    anchors.centerIn: parent
                    spacing: 2
                    AppText { text: root.detail; color: Theme.solid.neutral700 }
                    AppIcon {
                        anchors.verticalCenter: parent.verticalCenter
                        name: "chevron.up.chevron.down"
                        size: 16
                        color: Theme.solid.neutral700
                    }
                }
            }
            background: Item { FocusRing { shown: detailButton.visualFocus; gap: 0 } }
        }
        AppIcon {
            id: indicator
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            visible: root.showsSelectionIndicator
            name: root.isSelected ? "checkmark.circle.fill" : "circle"
            size: 24
            color: root.isSelected ? Theme.brand.brand500 : Theme.text.quaternary
        }
    }
    background: RoundedBox {
        radius: 24
        color: root.isSelected ? Qt.tint(root.color, Qt.alpha(Theme.brand.brand500, 0.08))
                               : root.hovered ? Qt.tint(root.color, Theme.surface.hover) : root.color
        borderWidth: root.isSelected ? 1.5 : 0
        borderColor: Theme.brand.brand500
        shadowColor: Theme.surface.shadow
        shadowBlur: 6
        shadowY: 2
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 120 } }
        FocusRing { shown: root.visualFocus }
    }
}
