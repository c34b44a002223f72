import QtQuick
import Nomivo.Views

// The first line of a card: its title, and the button that adds to it.
Item {
    id: root

    property alias symbol: cardTitle.symbol
    property alias title: cardTitle.title
    // What the button does, for those who don't see where it stands.
    property alias addText: add.text

    signal addClicked()

    implicitWidth: cardTitle.implicitWidth + 8 + add.width
    implicitHeight: add.height

    // In a small card the word counts: the symbol goes first, then the letters get smaller.
    CardTitle {
        id: cardTitle
        readonly property real room: Math.max(1, root.width - add.width - 4)
        anchors.verticalCenter: parent.verticalCenter
        transformOrigin: Item.Left
        showsSymbol: titleWidth + 22 <= room
        scale: showsSymbol ? 1 : Math.min(1, room / Math.max(1, titleWidth))
    }
    HomeIconAddButton {
        id: add
        anchors.right: parent.right
        onClicked: root.addClicked()
    }
}
