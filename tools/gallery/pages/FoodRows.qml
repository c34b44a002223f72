import QtQuick
import DesignSystem
import "../frame"

// A diary as long as a few months of meals.
ListView {
    id: root

    readonly property var foods: [
        ["Oat porridge with apple and cinnamon", "🥣", "1 bowl, 320 g", "384"], ["Banana", "🍌", "1 medium, 118 g", "105"],
        ["Wholegrain bread with hummus", "🍞", "2 slices", "246"], ["Greek yoghurt", "🥛", "150 g", "146"],
        ["Salmon with green beans", "🐟", "1 plate, 410 g", "512"], ["Lentil soup", "🍲", "1 bowl, 350 g", "278"],
        ["Dark chocolate", "🍫", "3 pieces, 30 g", "168"]
    ]

    width: parent ? parent.width : 393
    height: 620
    clip: true
    topMargin: 4
    spacing: 8
    model: 500
    reuseItems: true
    delegate: PressScale {
        id: row

        required property int index
        readonly property var food: root.foods[index % root.foods.length]

        // Room for the shadows, which the list would cut off
        x: 10
        width: ListView.view.width - 20
        text: food[0]

        Item {
            width: row.width
            height: 72

            CardSurface { anchors.fill: parent }
            RoundedBox {
                x: 12
                anchors.verticalCenter: parent.verticalCenter
                width: 48
                height: 48
                radius: 24
                color: Theme.brand.brand100
                Emoji { anchors.centerIn: parent; text: row.food[1]; size: 32 }
            }
            Column {
                x: 72
                width: calories.x - x - 12
                anchors.verticalCenter: parent.verticalCenter
                spacing: 2
                AppText { width: parent.width; text: row.food[0]; style: "headline"; elide: Text.ElideRight }
                AppText { width: parent.width; text: row.food[2]; style: "callout"; color: Theme.text.tertiary; elide: Text.ElideRight }
            }
            Row {
                id: calories
                anchors.right: add.left
                anchors.rightMargin: 12
                anchors.verticalCenter: parent.verticalCenter
                AppText { id: figure; text: row.food[3]; style: "headlineEmphasized" }
                AppText { y: figure.baselineOffset - baselineOffset; text: " kcal"; style: "subheadline"; color: Theme.text.tertiary }
            }
            IconButton {
                id: add
                anchors.right: parent.right
                anchors.rightMargin: 12
                anchors.verticalCenter: parent.verticalCenter
                diameter: 32
                symbol: "plus"
                text: "Add " + row.food[0]
            }
        }
    }
}
