import QtQuick
import DesignSystem

// A headline and a quieter line below it, on red.
Column {
    id: root

    property string title
    property string subtitle

    spacing: WindowPosture.small ? 8 : 16
    AppText {
        width: parent.width
        text: root.title
        style: root.WindowPosture.small ? "title2Emphasized" : "title1Emphasized"
        color: "white"
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    AppText {
        width: parent.width
        text: root.subtitle
        style: "headline"
        color: "#d9ffffff"
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        maximumLineCount: 3
        elide: Text.ElideRight
    }
}
