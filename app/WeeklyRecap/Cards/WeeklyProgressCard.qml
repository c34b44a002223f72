import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// How this week is coming along towards its recap. It opens the explanation.
PressScale {
    id: root

    required property RecapStore store
    readonly property int days: store.weekLoggedDays
    readonly property bool isUnlocked: days >= 3

    signal explained()

    objectName: "recapProgress"
    implicitHeight: column.implicitHeight + 32
    text: title.text + " " + detail.text
    Accessible.description: qsTrId("recap.progress.hint")
    onClicked: explained()
    // Another day was logged while one looks
    property int known: -1
    onDaysChanged: {
        if (known >= 0 && days > known && visible && Window.active)
            RecapFeel.dayLogged(days)
        known = days
    }
    Component.onCompleted: known = days

    CardSurface {
        width: root.width
        height: root.height
        ColumnLayout {
            id: column
            anchors { fill: parent; margins: 16 }
            spacing: 14
            RowLayout {
                spacing: 12
                Picture { implicitWidth: 44; implicitHeight: 44; name: "WeeklyRecap/calendar-icon" }
                ColumnLayout {
                    spacing: 2
                    RecapText {
                        id: title
                        text: root.isUnlocked ? qsTrId("recap.progress.unlocked") : qsTrId("recap.progress.fresh")
                        face: "semiBold"
                        horizontalAlignment: Text.AlignLeft
                    }
                    RecapText {
                        id: detail
                        text: root.isUnlocked ? qsTrId("recap.progress.unlocked.detail").arg(root.store.nextReleaseDay)
                                              : qsTrId("recap.progress.fresh.detail")
                        size: 13
                        color: Theme.text.tertiary
                        horizontalAlignment: Text.AlignLeft
                    }
                }
            }
            RowLayout {
                visible: !root.isUnlocked
                spacing: 12
                DaysBar { Layout.fillWidth: true; days: root.days }
                Text {
                    text: root.days + "/3"
                    Spoken.text: text
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 13 + Theme.textGrowth)
                    color: Theme.text.secondary
                }
            }
        }
    }
}
