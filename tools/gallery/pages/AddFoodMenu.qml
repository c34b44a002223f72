import QtQuick
import DesignSystem
import Nomivo.Views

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
    AddFoodMenu {
        id: menu
        origin: "main button"
        isMain: true
        entries: [
            { title: "Describe meal", symbol: "character.cursor.ibeam", method: AddFoodMethod.DescribeFood },
            { title: "Scan meal", symbol: "camera.fill", method: AddFoodMethod.TakePhoto },
            { title: "Barcode", symbol: "barcode.viewfinder", method: AddFoodMethod.ScanBarcode },
            { title: "Search food", symbol: "magnifyingglass", method: AddFoodMethod.SearchFood }
        ]
    }
    Component.onCompleted: Qt.callLater(() => menu.openAt(plus))
}
