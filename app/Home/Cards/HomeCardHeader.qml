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

    CardTitle { id: cardTitle; anchors.verticalCenter: parent.verticalCenter }
    HomeIconAddButton {
        id: add
        anchors.right: parent.right
        onClicked: root.addClicked()
    }
}
