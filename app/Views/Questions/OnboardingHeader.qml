import QtQuick
import QtQuick.Layouts
import DesignSystem

// What a page asks, and why.
Column {
    id: root

    property string title
    property string subtitle
    property string style: "title2"
    // Beside what it belongs to, not above
    property bool isBeside: false

    Layout.fillWidth: true
    Layout.preferredWidth: 1
    spacing: isBeside && !WindowPosture.low ? 16 : 8

    AppText {
        width: parent.width
        text: root.title
        style: !root.isBeside ? root.style : root.WindowPosture.low ? "title2" : "title1"
        horizontalAlignment: root.isBeside ? Text.AlignLeft : Text.AlignHCenter
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    AppText {
        width: parent.width
        visible: text
        text: root.subtitle
        style: root.isBeside ? "bodyLarge" : "body"
        color: Theme.solid.neutral700
        horizontalAlignment: root.isBeside ? Text.AlignLeft : Text.AlignHCenter
        wrapMode: Text.Wrap
    }
}
