import QtQuick
import DesignSystem

// In the middle of a chart without any data: what will be here, and the button that begins it.
Column {
    id: root

    property alias text: sentence.text
    property alias buttonText: button.text

    signal begun(Item button)

    spacing: 12

    AppText {
        id: sentence
        width: parent.width
        style: "body"
        color: Theme.text.secondary
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    AppButton {
        id: button
        objectName: "begin"
        anchors.horizontalCenter: parent.horizontalCenter
        visible: text
        small: true
        horizontalPadding: 24
        onClicked: root.begun(button)
    }
}
