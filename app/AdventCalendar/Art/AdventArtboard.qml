import QtQuick

// The canvas on which a composition has its fixed places. It is as large as there is room for, up to a quarter
// larger than drawn. Below `drawnHeight` it is empty.
Item {
    id: root

    default property alias content: canvas.data
    property real drawnHeight: 852

    enabled: false
    Accessible.ignored: true

    Item {
        id: canvas
        width: 393
        height: 852
        x: (root.width - width) / 2
        scale: Math.min(root.height / root.drawnHeight, root.width / 393, 1.25)
        transformOrigin: Item.Top
    }
}
