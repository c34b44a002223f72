import QtQuick
import DesignSystem

// A title above a choice between a few short texts.
Item {
    id: root

    property string title
    property alias options: segments.options
    property alias currentIndex: segments.currentIndex

    signal picked(int index)

    width: parent ? parent.width : 0
    implicitHeight: column.height + 28

    Hairline { x: 16; width: parent.width - x; visible: root.y > 0; color: Theme.border.separator }
    Column {
        id: column
        x: 16
        y: 14
        width: root.width - 32
        spacing: 10
        AppText { text: root.title; style: "bodyEmphasized"; scalable: true }
        Segments {
            id: segments
            width: parent.width
            stretched: true
            name: root.title
            onPicked: index => root.picked(index)
        }
    }
}
