import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// Tells somebody who has the application open that a new recap has come. It leaves by itself.
PressScale {
    id: root

    required property RecapStore store
    property bool shown: false

    objectName: "recapBanner"
    text: message.text
    implicitHeight: 66
    y: shown ? 12 : -height - 20
    opacity: shown ? 1 : 0
    visible: opacity > 0
    Behavior on y { SpringMotion { response: 0.45 } }
    Behavior on opacity { EaseMotion { } }
    onClicked: {
        shown = false
        store.openRecap(store.isCompleted)
    }
    Timer { interval: 6000; running: root.shown; onTriggered: root.shown = false }

    RoundedBox {
        width: root.width
        height: root.height
        radius: 22
        color: Theme.background.secondary
        shadowColor: "#33000000"
        shadowBlur: 12
        shadowY: 4
        RowLayout {
            anchors { fill: parent; margins: 14 }
            spacing: 12
            Rectangle {
                implicitWidth: 38
                implicitHeight: 38
                radius: 10
                color: Theme.brand.brand500
                AppIcon { anchors.centerIn: parent; name: "fork.knife"; size: 22; color: Theme.text.contrast }
            }
            ColumnLayout {
                spacing: 0
                RowLayout {
                    RecapText { text: "Nomivo"; face: "semiBold"; horizontalAlignment: Text.AlignLeft }
                    Text {
                        text: qsTrId("recap.banner.now")
                        textFormat: Text.PlainText
                        font: Typography.face("medium", 13 + Theme.textGrowth)
                        color: Theme.text.secondary
                    }
                }
                RecapText {
                    id: message
                    text: root.store.isStarter ? qsTrId("recap.banner.first") : qsTrId("recap.banner.ready")
                    size: 14
                    horizontalAlignment: Text.AlignLeft
                    wrapMode: Text.NoWrap
                    elide: Text.ElideRight
                }
            }
        }
    }
}
