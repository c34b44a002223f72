import QtQuick

// The keys of a row of cards: Tab comes to one of them, the arrows go on to its neighbours.
//
//     ListView {
//         Keys.forwardTo: CardKeys { list: row; onReached: index => row.show(index) }
//         delegate: PlainButton { focusPolicy: ListView.isCurrentItem || activeFocus ? Qt.StrongFocus : Qt.ClickFocus }
//     }
Item {
    id: root

    required property ListView list

    // A card that can't be seen, or not all of it
    signal reached(int index)

    function step(event, by) {
        event.accepted = list.currentIndex + by >= 0 && list.currentIndex + by < list.count
        if (!event.accepted)
            return
        list.currentIndex += by
        list.currentItem.forceActiveFocus(Qt.TabFocusReason)
    }

    Keys.onLeftPressed: event => step(event, -1)
    Keys.onRightPressed: event => step(event, 1)

    Connections {
        target: root.list.Window.window
        function onActiveFocusItemChanged() {
            const card = root.list.Window.activeFocusItem
            if (!card || card.visualFocus !== true || card.parent !== root.list.contentItem)
                return
            // A click may have come in between.
            root.list.currentIndex = root.list.indexAt(card.x + 1, card.y + 1)
            if (card.x < root.list.contentX || card.x + card.width > root.list.contentX + root.list.width)
                root.reached(root.list.currentIndex)
        }
    }
}
