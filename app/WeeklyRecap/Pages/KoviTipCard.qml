import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// One piece of the mentor's advice, with the foods that it is about.
RoundedBox {
    id: root

    required property koviCard card
    readonly property var look: ({
        habits: { symbol: "clock.fill", color: Theme.blue.blue900, label: qsTrId("recap.kovi.habits") },
        foods: { symbol: "fork.knife", color: Theme.orange.orange900, label: qsTrId("recap.kovi.foods") },
        plan: { symbol: "calendar", color: Theme.brand.brand500, label: qsTrId("recap.kovi.plan") },
        swaps: { symbol: "repeat", color: Theme.ink.protein, label: qsTrId("recap.kovi.swaps") }
    })[card.kind]

    Layout.fillWidth: true
    implicitHeight: column.implicitHeight + 32
    radius: 20
    color: Theme.background.secondary
    shadowColor: Theme.surface.shadow
    shadowBlur: 5
    shadowY: 2

    ColumnLayout {
        id: column
        anchors { fill: parent; margins: 16 }
        spacing: 14
        RowLayout {
            spacing: 14
            AppIcon {
                Layout.alignment: Qt.AlignTop
                name: root.look.symbol
                size: 24
                color: root.look.color
            }
            ColumnLayout {
                spacing: 2
                Line { text: root.look.label; face: "semiBold"; size: 12.5; color: root.look.color }
                Line { text: root.card.title; face: "bold"; size: 16 }
                Line { text: root.card.body; size: 14; color: Theme.text.tertiary }
            }
        }
        Repeater {
            model: root.card.foods
            // Held by anchors: in a layout of their own, picture and share could slip onto the next row.
            Item {
                id: food
                required property koviFood modelData
                Layout.fillWidth: true
                implicitHeight: Math.max(disc.height, texts.height)
                Rectangle {
                    id: disc
                    anchors.verticalCenter: parent.verticalCenter
                    width: 34
                    height: 34
                    radius: 17
                    color: Theme.dark ? "#4a3a20" : "#fdf3dc"
                    Emoji { anchors.centerIn: parent; text: food.modelData.emoji; size: 22 }
                }
                Column {
                    id: texts
                    anchors { left: disc.right; right: share.left; margins: 10; verticalCenter: parent.verticalCenter }
                    Line { width: parent.width; text: food.modelData.name; size: 14; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                    Line { width: parent.width; text: food.modelData.times; face: "semiBold"; size: 12; color: Theme.text.tertiary }
                }
                Text {
                    id: share
                    anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                    text: food.modelData.share
                    Spoken.text: text
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 13 + Theme.textGrowth)
                    color: Theme.text.primary
                }
            }
        }
    }
    component Line: RecapText { horizontalAlignment: Text.AlignLeft }
}
