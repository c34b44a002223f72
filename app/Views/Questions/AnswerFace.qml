import QtQuick
import DesignSystem
import Nomivo.Views

// What an answer shows: its picture and texts, and whether it is chosen.
Item {
    id: root

    // The OnboardingChoiceCard or OnboardingRadioCard around it
    required property Item card

    implicitHeight: texts.height

    Item {
        id: mark
        readonly property bool isEmpty: !root.card.item.emoji && !root.card.item.symbolName
        width: isEmpty ? 0 : 28
        height: 28
        anchors.verticalCenter: parent.verticalCenter
        Emoji {
            anchors.centerIn: parent
            visible: root.card.item.emoji
            text: root.card.item.emoji
            size: 28
        }
        AppIcon {
            anchors.centerIn: parent
            visible: root.card.item.symbolName && !bars.visible
            name: visible ? root.card.item.symbolName : ""
            size: 26
            color: Theme.brand.brand500
        }
        SignalBars {
            id: bars
            anchors.centerIn: parent
            visible: root.card.item.symbolVariableValue > 0
            value: root.card.item.symbolVariableValue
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
            text: root.card.item.title
            style: "headline"
            scalable: root.card.scaledText
            wrapMode: Text.Wrap
        }
        AppText {
            width: parent.width
            visible: text
            text: root.card.item.subtitle
            style: "callout"
            scalable: root.card.scaledText
            color: Theme.solid.neutral700
            wrapMode: Text.Wrap
        }
    }
    PlainButton {
        id: detailButton
        objectName: "detail"
        anchors { right: indicator.left; rightMargin: 4; verticalCenter: parent.verticalCenter }
        visible: root.card.detail ?? ""
        implicitWidth: detailRow.width + 20
        implicitHeight: 40
        text: root.card.detail ?? ""
        Accessible.name: root.card.item.title + ", " + text
        onClicked: root.card.detailClicked()
        contentItem: Item {
            Row {
                id: detailRow
                anchors.centerIn: parent
                spacing: 2
                AppText { text: root.card.detail ?? ""; color: Theme.solid.neutral700 }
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
        visible: root.card.showsSelectionIndicator
        name: root.card.isSelected ? "checkmark.circle.fill" : "circle"
        size: 24
        color: root.card.isSelected ? Theme.brand.brand500 : Theme.text.quaternary
    }
}
