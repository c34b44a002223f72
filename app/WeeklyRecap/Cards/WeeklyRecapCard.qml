import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// Says that the week's recap is there, and opens it.
PressScale {
    id: root

    required property RecapStore store
    // With a line of its own for the way in, where there is room.
    property bool roomy: false
    readonly property string range: RecapFigures.range(store.context)
    readonly property string invitation: store.isInProgress ? qsTrId("recap.card.continue") : qsTrId("recap.card.discover")

    objectName: "recapCard"
    implicitHeight: Math.max(roomy ? 124 : 107, column.implicitHeight + 30)
    text: [title.text, range, invitation].join(", ")
    onClicked: store.openRecap()

    ShadedBox {
        width: root.width
        height: root.height
        radius: 16
        color: Theme.dark ? "#123c25" : "#1f7a45"
        endColor: Theme.dark ? "#1d5c38" : "#3fa865"
        horizontal: true
        Picture {
            anchors { right: parent.right; rightMargin: 8; bottom: parent.bottom }
            width: 118
            height: 107
            name: "WeeklyRecap/illustration"
        }
        ColumnLayout {
            id: column
            x: 16
            y: 16
            width: parent.width - 150
            spacing: 4
            AppText {
                id: title
                Layout.fillWidth: true
                text: root.store.isInProgress ? qsTrId("recap.card.awaits") : qsTrId("recap.card.here")
                style: "headlineEmphasized"
                font: Typography.face("bold", 17 + Theme.textGrowth)
                color: "white"
                wrapMode: Text.Wrap
            }
            Row {
                spacing: 2
                Text {
                    text: root.range
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 14 + Theme.textGrowth)
                    color: "#e6ffffff"
                }
                AppIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    visible: !root.roomy
                    name: "chevron.right"
                    size: 18
                    color: "#e6ffffff"
                }
            }
            Rectangle {
                Layout.topMargin: 6
                visible: root.roomy
                implicitWidth: label.implicitWidth + 24
                implicitHeight: 32
                radius: 16
                color: "white"
                Text {
                    id: label
                    anchors.centerIn: parent
                    text: root.invitation
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 14 + Theme.textGrowth)
                    color: "#14201a"
                }
            }
        }
    }
}
