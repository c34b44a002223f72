import QtQuick
import DesignSystem
import TovuKoviUIKit

// One page of the gallery with its name above it, as high as it wants to be.
Rectangle {
    id: root

    property string page

    implicitHeight: column.height + 2 * column.y
    color: Theme.background.primary
    // As in the application
    Component.onCompleted: {
        TovuKoviUIKitConfig.primaryColor = Qt.binding(() => Theme.brand.brand500)
        TovuKoviUIKitConfig.secondaryColor = Qt.binding(() => Theme.default.greenDark)
    }

    Column {
        id: column
        x: 16
        y: 24
        width: root.width - 32
        spacing: 20

        AppText {
            text: root.page
            style: "title2Emphasized"
        }
        Loader {
            width: parent.width
            source: root.page ? "../pages/" + root.page + ".qml" : ""
        }
    }
}
