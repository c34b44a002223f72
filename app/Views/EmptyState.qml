import QtQuick
import DesignSystem

// What a page says while it has nothing to show: why, and the one way on.
Item {
    id: root

    property alias symbol: icon.name
    property alias title: titleText.text
    property alias text: bodyText.text
    // Without a title there is no button.
    property alias buttonTitle: button.text

    signal buttonClicked()

    implicitHeight: column.height + 48
    Spoken.text: title
    Accessible.description: text

    Column {
        id: column
        anchors.centerIn: parent
        width: Math.min(parent.width - 64, 300)
        spacing: 8

        Rectangle {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 72
            height: 72
            radius: 36
            visible: !root.WindowPosture.low // where the words have hardly room
            color: Theme.brand.brand100
            AppIcon { id: icon; anchors.centerIn: parent; size: 34; color: Theme.brand.brand500 }
        }
        Item { width: 1; height: 4; visible: !root.WindowPosture.low }
        AppText {
            id: titleText
            width: parent.width
            style: "title3"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AppText {
            id: bodyText
            width: parent.width
            visible: text
            style: "body"
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Item { width: 1; height: 4; visible: button.visible }
        AppButton {
            id: button
            objectName: "emptyStateButton"
            anchors.horizontalCenter: parent.horizontalCenter
            visible: text
            small: true
            horizontalPadding: 24
            onClicked: root.buttonClicked()
        }
    }
}
