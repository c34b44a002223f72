import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// This week's recap and the one before, to be read again.
NavPage {
    id: root

    required property HomeRecapModel model
    readonly property RecapStore store: model.store

    title: qsTrId("recap.all.title")
    leading: CloseButton { }

    ColumnLayout {
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 10
        RecapRow {
            visible: root.store.hasRecap
            text: RecapFigures.range(root.store.context)
            kind: root.store.isStarter ? qsTrId("recap.all.starter") : qsTrId("recap.all.weekly")
            isNew: !root.store.isCompleted
            onClicked: {
                const replay = root.store.isCompleted
                SheetStack.dismiss()
                root.store.openRecap(replay)
            }
        }
        RecapRow {
            objectName: "previousRecap"
            visible: root.model.previousLabel
            text: root.model.previousLabel
            kind: qsTrId("recap.all.weekly")
            isNew: root.model.isPreviousNew
            onClicked: earlier.show(root.model.openPrevious())
        }
    }
    Sheet {
        id: earlier
        property RecapStore recap
        function show(store) {
            recap = store
            if (store)
                open()
        }
        kind: Sheet.Full
        color: Theme.background.primary
        name: qsTrId("recap.intro.title")
        RecapView { store: earlier.recap }
    }

    component RecapRow: PlainButton {
        id: row
        property string kind
        property bool isNew
        Layout.fillWidth: true
        padding: 14
        Accessible.description: kind + ", " + badge.text
        contentItem: RowLayout {
            spacing: 12
            Picture { implicitWidth: 40; implicitHeight: 40; name: "WeeklyRecap/calendar-icon" }
            ColumnLayout {
                spacing: 1
                RecapText { text: row.text; face: "semiBold"; size: 16; horizontalAlignment: Text.AlignLeft }
                RecapText { text: row.kind; size: 13; color: Theme.text.tertiary; horizontalAlignment: Text.AlignLeft }
            }
            Rectangle {
                implicitWidth: badge.implicitWidth + (row.isNew ? 18 : 0)
                implicitHeight: 24
                radius: 12
                color: row.isNew ? Theme.orange.orange900 : "transparent"
                Text {
                    id: badge
                    anchors.centerIn: parent
                    text: row.isNew ? qsTrId("recap.all.new") : qsTrId("recap.all.viewed")
                    textFormat: Text.PlainText
                    font: Typography.face("semiBold", 12 + Theme.textGrowth)
                    color: row.isNew ? Theme.text.contrast : Theme.text.tertiary
                }
            }
        }
        background: CardSurface {
            color: row.hovered ? Qt.tint(Theme.background.secondary, Theme.surface.hover) : Theme.background.secondary
            FocusRing { shown: row.visualFocus; radius: 18 }
        }
    }
}
