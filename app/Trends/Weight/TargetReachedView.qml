import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// The moment for which all the days were: the target weight is reached. The content of a sheet.
NavPage {
    id: root
    objectName: "targetReached"

    readonly property TargetReachedViewModel viewModel: TargetReachedViewModel { }

    leading: CloseButton { }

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
            AppIcon { anchors.centerIn: parent; name: "flag.checkered"; size: 44; color: Theme.brand.brand500 }
            NumberAnimation on scale { from: 0.4; to: 1; duration: Motion.reduced ? 0 : 500; easing.type: Easing.OutBack }
        }
        AppText {
            width: parent.width
            text: root.viewModel.title
            style: "title2Emphasized"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        AppText {
            objectName: "eachDay"
            width: parent.width
            text: root.viewModel.text
            style: "body"
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Item { width: 1; height: 1 }
        AppButton {
            objectName: "targetReached/done"
            width: parent.width
            focus: true
            text: qsTrId("Trends.targetReached.done")
            onClicked: root.SheetStack.dismiss()
        }
    }
    Loader {
        anchors.fill: parent
        active: !Motion.reduced
        sourceComponent: FallingConfetti { }
    }
}
