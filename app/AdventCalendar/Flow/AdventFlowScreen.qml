import QtQuick
import TovuKoviUIKit
import Nomivo.AdventCalendar

// A screen that is a picture with a few words and buttons at its foot.
FocusScope {
    id: root

    // Also whether the user may leave by Escape or a drag
    property bool showsClose: true
    property alias background: backgroundLayer.data
    property alias art: artLayer.data
    default property alias footer: footerColumn.data

    SheetStack.isDismissable: showsClose

    Item { id: backgroundLayer; anchors.fill: parent }
    // Above the words
    Item { id: artLayer; width: parent.width; height: footerColumn.y }
    Column {
        id: footerColumn
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 16 }
        width: Math.min(480, parent.width - 48)
        spacing: 32
    }
    AdventCloseButton {
        x: 16
        y: 10
        visible: root.showsClose
    }
}
