import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// Shown instead of everything when the program can't do its work: why, and what to do.
ApplicationWindow {
    id: window

    required property string heading
    required property string message
    required property string details

    visible: true
    width: 393
    height: 560
    title: "Nomivo"
    color: Theme.background.primary

    Column {
        anchors.centerIn: parent
        width: Math.min(parent.width - 48, 400)
        spacing: 16

        AppIcon {
            anchors.horizontalCenter: parent.horizontalCenter
            name: "exclamationmark.triangle.fill"
            size: 48
            color: Theme.text.tertiary
        }
        AppText {
            width: parent.width
            text: window.heading
            style: "title3"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.WordWrap
        }
        AppText {
            width: parent.width
            text: window.message
            color: Theme.text.secondary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.WordWrap
        }
        TextEdit {
            width: parent.width
            visible: text !== ""
            text: window.details
            readOnly: true
            selectByMouse: true
            font: Typography.font("subheadline", 1, Theme.textGrowth)
            color: Theme.text.tertiary
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.WrapAnywhere
        }
        AppButton {
            width: parent.width
            text: qsTrId("common_action_quit")
            focus: true
            onClicked: Qt.quit()
        }
    }
}
