import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// The recaps of all weeks, to be read again.
NavPage {
    id: root

    // A HomeRecapModel, or the one of the testers' page
    required property var model
    readonly property RecapStore store: model.store // of the latest week

    title: qsTrId("recap.all.title")
    leading: CloseButton { }
    flickable: list

    ListView {
        id: list
        anchors.fill: parent
        leftMargin: 16
        topMargin: 16
        bottomMargin: 16
        spacing: 10
        boundsBehavior: Flickable.StopAtBounds
        model: root.model.earlier
        ScrollIndicator.vertical: ScrollIndicator { }

        header: Item {
            width: list.width - 32
            implicitHeight: root.store.hasRecap ? latest.implicitHeight + list.spacing : 0
            RecapRow {
                id: latest
                objectName: "latestRecap"
                width: parent.width
                visible: root.store.hasRecap
                text: RecapFigures.datedRange(root.store.context)
                kind: root.store.isStarter ? qsTrId("recap.all.starter") : qsTrId("recap.all.weekly")
                isNew: !root.store.isCompleted
                isViewed: !isNew
                onClicked: {
                    const replay = root.store.isCompleted
                    SheetStack.dismiss()
                    root.store.openRecap(replay)
                }
            }
        }
        delegate: RecapRow {
            required property int index
            required property earlierRecap recap
            objectName: "earlierRecap" + index
            width: list.width - 32
            text: recap.label
            kind: qsTrId("recap.all.weekly")
            isNew: recap.isNew
            isViewed: recap.isViewed
            onClicked: earlier.show(root.model.openEarlier(recap.weekStart))
        }
    }
    Sheet {
        id: earlier
        property RecapStore recap
        function show(store) {
            recap = store
            if (store.isShown)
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
        property bool isViewed
        padding: 14
        Accessible.description: isNew || isViewed ? kind + ", " + badge.text : kind
        contentItem: RowLayout {
            spacing: 12
            Picture { implicitWidth: 40; implicitHeight: 40; name: "WeeklyRecap/calendar-icon" }
            ColumnLayout {
                spacing: 1
                RecapText { text: row.text; face: "semiBold"; size: 16; horizontalAlignment: Text.AlignLeft }
                RecapText { text: row.kind; size: 13; color: Theme.text.tertiary; horizontalAlignment: Text.AlignLeft }
            }
            Rectangle {
                visible: row.isNew || row.isViewed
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
