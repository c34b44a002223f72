import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// The rule that brings a recap, how far this week is, and what one gets.
RecapSheetPage {
    id: root

    required property RecapStore store
    readonly property int days: Math.min(3, store.weekLoggedDays) // of those it takes

    RecapText { text: qsTrId("recap.explainer.title"); face: "bold"; size: 25 }
    RecapText { Layout.topMargin: 8; text: qsTrId("recap.explainer.rule"); color: Theme.text.tertiary }
    CardSurface {
        Layout.fillWidth: true
        Layout.topMargin: 18
        implicitHeight: 84
        Spoken.text: qsTrId("recap.explainer.spoken").arg(root.days).arg(3)
        RowLayout {
            anchors { fill: parent; margins: 16 }
            spacing: 12
            Picture { implicitWidth: 48; implicitHeight: 48; name: "WeeklyRecap/calendar-icon" }
            ColumnLayout {
                spacing: 8
                RecapText {
                    text: root.days >= 3 ? qsTrId("recap.explainer.unlocked") : qsTrId("recap.explainer.log", 3)
                    face: "semiBold"
                    horizontalAlignment: Text.AlignLeft
                }
                RowLayout {
                    spacing: 14
                    DaysBar { Layout.fillWidth: true; days: root.days }
                    Text {
                        text: root.days + "/3"
                        textFormat: Text.PlainText
                        font: Typography.face("semiBold", 13 + Theme.textGrowth)
                        color: Theme.text.secondary
                    }
                }
            }
        }
    }
    CardSurface {
        Layout.fillWidth: true
        Layout.topMargin: 8
        implicitHeight: inside.implicitHeight + 32
        ColumnLayout {
            id: inside
            anchors { fill: parent; margins: 16 }
            spacing: 18
            RecapText { text: qsTrId("recap.explainer.inside"); size: 14; color: Theme.text.tertiary; horizontalAlignment: Text.AlignLeft }
            RecapInsideList { Layout.fillWidth: true }
        }
    }
}
