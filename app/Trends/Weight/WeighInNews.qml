import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// What a weigh-in means for the days that follow. The content of a sheet.
NavPage {
    id: root

    required property string symbol
    required property string heading
    required property string message
    property string buttonText: qsTrId("OK")

    leading: CloseButton { }

    GoesOn { }
    Column {
        x: 16
        width: parent.width - 32
        bottomPadding: 24
        spacing: 12

        Rectangle {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 88
            height: 88
            radius: 44
            color: Theme.brand.brand100
            AppIcon { anchors.centerIn: parent; name: root.symbol; size: 44; color: Theme.brand.brand500 }
            NumberAnimation on scale { from: 0.4; to: 1; duration: Motion.reduced ? 0 : 500; easing.type: Easing.OutBack }
        }
        AppText {
            width: parent.width
            text: root.heading
            style: "title2Emphasized"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AppText {
            objectName: "message"
            width: parent.width
            text: root.message
            style: "body"
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Item { width: 1; height: 1 }
        AppButton {
            objectName: "done"
            width: parent.width
            focus: true
            text: root.buttonText
            onClicked: root.SheetStack.dismiss()
        }
    }
}
