import QtQuick
import DesignSystem
import TovuKoviUIKit
import "../frame"

// Screens with a large title that scrolls away, and with a plain bar.
Column {
    spacing: 24

    Example {
        label: "Large title"
        Rectangle {
            width: parent.width
            height: 260
            color: Theme.background.primary
            border.color: Theme.border.separator
            clip: true
            NavStack {
                id: stack
                anchors.fill: parent
                initialItem: NavPage {
                    title: "Recipes"
                    largeTitle: true
                    flickable: list
                    trailing: [
                        NavigationButton { symbol: "magnifyingglass"; text: "Search" },
                        NavigationButton { symbol: "slider.horizontal.3"; text: "Filters" }
                    ]
                    ListView {
                        id: list
                        anchors.fill: parent
                        model: ["Lentil soup", "Pasta with tomatoes", "Rice bowl", "Omelette", "Baked potato", "Green curry"]
                        delegate: AppText {
                            required property string modelData
                            x: 16
                            height: 44
                            text: modelData
                            verticalAlignment: Text.AlignVCenter
                            MouseArea { anchors.fill: parent; onClicked: stack.push(details) }
                        }
                    }
                }
            }
        }
    }
    Example {
        label: "Pushed, with a long title and a button that deletes"
        Rectangle {
            width: parent.width
            height: 160
            color: Theme.background.primary
            border.color: Theme.border.separator
            clip: true
            NavStack {
                anchors.fill: parent
                initialItem: NavPage { }
                Component.onCompleted: push(details, {}, 0)
            }
        }
    }
    Example {
        label: "With a search"
        NavBar {
            width: parent.width
            showsBack: true
            center: SearchField { placeholderText: "Search food & beverage" }
        }
        SearchField { width: parent.width; text: "apple" }
    }
    Component {
        id: details
        NavPage {
            title: "Baked sweet potato with black beans"
            trailing: NavigationButton { symbol: "trash"; text: "Delete"; destructive: true }
            AppText { x: 16; y: 8; text: "35 minutes, 420 kcal" }
        }
    }
}
