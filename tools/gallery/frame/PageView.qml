import QtQuick
import DesignSystem

// One page of the gallery with its name above it, as high as it wants to be.
Rectangle {
    id: root

    property string page

    implicitHeight: column.height + 2 * column.y
    color: Theme.background.primary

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
