import QtQuick
import QtQuick.Layouts
import DesignSystem

// What a page asks, and why.
Column {
    id: root

    property string title
    property string subtitle
    property string style: "title2"

    Layout.fillWidth: true
    spacing: 8

    AppText {
        width: parent.width
        text: root.title
        style: root.style
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
        Accessible.name: text
    }
    AppText {
        width: parent.width
        visible: text
        text: root.subtitle
        style: "body"
        color: Theme.solid.neutral700
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
}
