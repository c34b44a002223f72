import QtQuick
import QtQuick.Layouts
import DesignSystem

// A part of the plan, on its card.
CardSurface {
    id: root

    property string title
    default property alias content: column.data

    Layout.fillWidth: true
    Layout.topMargin: 12
    implicitHeight: column.height + 32
    radius: 20
    shadowBlur: 14
    shadowY: 6

    Column {
        id: column
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 16
        AppText {
            width: parent.width
            text: root.title
            style: "headlineEmphasized"
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
    }
}
