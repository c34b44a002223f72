import QtQuick
import DesignSystem
import Nomivo

// The menu of the tab bar's plus: it opens upwards, with the order turned.
Item {
    implicitHeight: 740

    IconButton {
        id: plus
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        symbol: "plus"
        text: "Add food"
        onClicked: menu.openAt(plus)
    }
    AddFoodMenu { id: menu; origin: "main button"; reversed: true }
    Component.onCompleted: Qt.callLater(() => menu.openAt(plus))
}
