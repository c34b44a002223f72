import QtQuick
import DesignSystem
import TovuKoviUIKit

// A page of the welcome to the daily goals. In a low window it scrolls.
NavPage {
    id: root

    property string heading
    property string explanation
    property string next: qsTrId("common.continue")
    default property alias rows: column.data

    signal continued()

    Flickable {
        anchors { fill: parent; bottomMargin: 88 }
        contentHeight: column.height
        clip: true
        boundsBehavior: Flickable.StopAtBounds

        Column {
            id: column
            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(440, parent.width - 48)
            topPadding: WindowPosture.small || WindowPosture.medium ? 8 : 21
            spacing: 24

            AppText {
                width: parent.width
                text: root.heading
                style: "title2Emphasized"
                color: Theme.kit.gray9
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            AppText {
                width: parent.width
                visible: text
                text: root.explanation
                color: Theme.kit.gray7
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
    }
    AppButton {
        objectName: "continue"
        focus: true
        anchors { bottom: parent.bottom; bottomMargin: 20; horizontalCenter: parent.horizontalCenter }
        width: column.width
        text: root.next
        onClicked: root.continued()
    }
}
