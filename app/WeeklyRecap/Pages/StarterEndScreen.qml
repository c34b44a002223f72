import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// Easy ways to log more, to be taken into the week.
RecapPage {
    id: root

    readonly property summaryFigures figures: RecapFigures.summary(store.context)
    readonly property recapChoices choices: store.choices

    bottomRoom: 20
    takesKeyboard: true

    Loader {
        Layout.fillWidth: true
        Layout.fillHeight: true
        active: root.store.isPreview
        visible: active
        sourceComponent: StarterPreview { page: root }
    }
    ColumnLayout {
        visible: !root.store.isPreview
        spacing: 0
        RecapText { Layout.topMargin: 30; Layout.leftMargin: 20; Layout.rightMargin: 20; text: qsTrId("recap.tips.title"); face: "bold"; size: 32 }
        RecapText {
            Layout.topMargin: 10
            Layout.leftMargin: 28
            Layout.rightMargin: 28
            text: qsTrId("recap.tips.body")
            color: Theme.text.secondary
        }
        RecapText {
            Layout.topMargin: 26
            Layout.bottomMargin: 10
            Layout.leftMargin: 20
            text: qsTrId("recap.tips.start")
            face: "semiBold"
            size: 17
            horizontalAlignment: Text.AlignLeft
        }
        Repeater {
            model: root.figures.tips
            Arrival {
                id: tip
                required property int index
                required property recapPick modelData
                Layout.leftMargin: 20
                Layout.rightMargin: 20
                Layout.bottomMargin: 10
                page: root
                after: 200 + 80 * index
                rise: 16
                PickRow {
                    objectName: "focusPick"
                    text: tip.modelData.title
                    detail: tip.modelData.detail
                    picked: root.choices.focus.includes(tip.index)
                    canPick: !root.choices.isReplay
                    onClicked: root.store.toggleFocus(tip.index)
                }
            }
        }
    }
    Spacer { minimum: 16 }
    ColumnLayout {
        Layout.leftMargin: 20
        Layout.rightMargin: 20
        spacing: 10
        RecapButton {
            objectName: "addToWeek"
            visible: !root.choices.isReplay && !root.store.isPreview
            ready: root.choices.focus.length > 0
            hint: qsTrId("recap.summary.selectFirst")
            text: qsTrId("recap.summary.add")
            onClicked: Storing.succeeded(root.store.addToWeek())
        }
        RecapButton {
            objectName: "done"
            quiet: true
            text: root.choices.isReplay ? qsTrId("common_action_close") : qsTrId("rate.done")
            onClicked: root.store.finish()
        }
    }
}
