import QtQuick
import DesignSystem

// A state of a component under a line that says which.
Column {
    id: root

    default property alias content: holder.data
    property string label

    width: parent ? parent.width : implicitWidth
    spacing: 8

    AppText {
        text: root.label
        style: "subheadline"
        color: Theme.text.tertiary
        visible: text
    }
    Column {
        id: holder
        width: parent.width
        spacing: 12
    }
}
