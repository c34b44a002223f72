import QtQuick

// Lines of the plan, in two columns where they have room.
Grid {
    readonly property real lineWidth: (width - (columns - 1) * columnSpacing) / columns

    width: parent ? parent.width : implicitWidth
    columns: width < 400 ? 1 : 2
    columnSpacing: 16
    rowSpacing: 16
}
