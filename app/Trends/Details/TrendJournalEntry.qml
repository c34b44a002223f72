import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// An entry of the journal on its card, below its day when it is the first one.
Item {
    id: root

    required property trendJournalRow row

    signal clicked()

    implicitHeight: card.y + card.height + 8

    AppText {
        id: heading
        x: 16
        y: 8
        visible: text
        text: root.row.heading
        style: "calloutEmphasized"
        color: Theme.text.secondary
        Accessible.role: Accessible.Heading
        Accessible.name: text
    }
    HomeCard {
        id: card
        objectName: "entry"
        x: 16
        y: heading.visible ? heading.y + heading.height + 8 : 0
        width: root.width - 32
        padding: 12
        clickable: root.row.foodId > 0
        text: [root.row.overline, root.row.title, root.row.subtitle, root.row.figure].filter(part => part).join(", ")
        onClicked: root.clicked()

        Item {
            width: card.availableWidth
            implicitHeight: Math.max(40, texts.height)

            Loader {
                id: picture
                anchors.verticalCenter: parent.verticalCenter
                width: root.row.symbol ? 36 : 48
                sourceComponent: root.row.symbol ? symbol : food
            }
            Component {
                id: symbol
                Rectangle {
                    implicitHeight: 36
                    radius: 10
                    color: Theme.background.tertiary
                    AppIcon { anchors.centerIn: parent; name: root.row.symbol; size: 20; color: TrendLooks.colors[root.row.metric] }
                }
            }
            Component {
                id: food
                FoodImageView {
                    size: FoodImageView.Small
                    cornerRadius: 8
                    imageUrl: root.row.imageUrl
                    emoji: root.row.emoji
                    categoryColor: root.row.categoryColor
                }
            }
            Column {
                id: texts
                anchors {
                    left: picture.right
                    right: figure.visible ? figure.left : chevron.left
                    leftMargin: 12
                    rightMargin: 8
                    verticalCenter: parent.verticalCenter
                }
                spacing: 2
                component Line: AppText {
                    width: parent.width
                    visible: text
                    style: "subheadline"
                    color: Theme.text.secondary
                    elide: Text.ElideRight
                    Accessible.ignored: card.clickable
                }
                Line { text: root.row.overline }
                Line { text: root.row.title; style: "calloutEmphasized"; color: Theme.text.primary }
                Line { text: root.row.subtitle }
            }
            AppText {
                id: figure
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                visible: text
                text: root.row.figure
                style: "calloutEmphasized"
            }
            AppIcon {
                id: chevron
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                visible: card.clickable
                width: visible ? 18 : 0
                name: "chevron.right"
                size: 18
                color: Theme.text.tertiary
            }
        }
    }
}
