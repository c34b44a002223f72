import QtQuick
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// Stands over every screen and sheet while some records can't be read: what is missing would pass for "nothing
// there". A click tells more.
T.Button {
    id: root

    // Where the records lie.
    required property string folder

    implicitHeight: Math.max(48, message.implicitHeight + 24)
    text: qsTrId("unreadable_records")
    Accessible.role: Accessible.AlertMessage
    onClicked: details.open()

    background: Rectangle {
        color: Theme.orange.orange100
        FocusRing { shown: root.visualFocus; radius: 8; gap: -4 }
    }
    contentItem: Item {
        AppIcon {
            id: sign
            anchors.verticalCenter: parent.verticalCenter
            x: 16
            name: "exclamationmark.triangle.fill"
            size: 20
            color: Theme.orange.orange900
        }
        AppText {
            id: message
            anchors { left: sign.right; leftMargin: 12; right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
            text: root.text
            style: "subheadline"
            color: Theme.orange.orange900
            wrapMode: Text.Wrap
        }
    }
    PopupCard {
        id: details
        title: qsTrId("unreadable_records_title")
        subtitle: qsTrId("unreadable_records_details").arg(root.folder)
        confirmButton: qsTrId("OK")
    }
}
