import QtQuick
import DesignSystem
import TovuKoviUIKit

// What a toast with a plain message shows.
Row {
    id: root

    property string text
    // A second line, which stays however long the text is.
    property string detail
    property string symbol
    readonly property color ink: ToastQueue.style === ToastStyle.Dimming ? Theme.text.primary : Theme.text.contrast

    padding: 14
    leftPadding: 20
    rightPadding: 20
    spacing: 8

    AppIcon {
        anchors.verticalCenter: parent.verticalCenter
        visible: root.symbol
        name: root.symbol
        size: 20
        color: root.ink
    }
    Column {
        anchors.verticalCenter: parent.verticalCenter

        // The text's own width also depends on where its lines end.
        TextMetrics { id: line; font: message.font; text: root.text }
        AppText {
            id: message
            width: Math.min(Math.ceil(line.advanceWidth) + 1, 290)
            text: root.text
            style: "bodyEmphasized"
            color: root.ink
            wrapMode: Text.Wrap
            maximumLineCount: root.detail ? 3 : 8 // what to do about it often stands last
            elide: Text.ElideRight
        }
        AppText {
            visible: text
            text: root.detail
            style: "body"
            color: root.ink
            opacity: 0.8
        }
    }
}
