import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// The weekly recap for testers: whose week, in which settings, and what the rules make of it.
NavPage {
    id: root
    objectName: "recapDebug"

    readonly property RecapDebugModel model: RecapDebugModel { }
    readonly property RecapStore store: model.store

    title: "Weekly recap"
    leading: CloseButton { }
    flickable: page

    ScrollPage {
        id: page
        anchors.fill: parent
        contentHeight: column.height + 32

        ColumnLayout {
            id: column
            x: 16
            y: 12
            width: parent.width - 32
            spacing: 8

            Heading { text: "Open" }
            RowLayout {
                spacing: 8
                RecapButton { objectName: "openRecap"; ready: root.store.hasRecap; text: "Open recap"; onClicked: root.model.open(false) }
                RecapButton { quiet: true; ready: root.store.hasRecap; text: "Replay"; onClicked: root.model.open(true) }
                RecapButton { quiet: true; text: "Reset"; onClicked: root.model.reset() }
            }
            Choice { text: "Buttons in place of swiping. Vertical swipe is the player that ships"; on: root.model.isStory; onToggled: root.model.isStory = !on }
            Choice { text: "Live data: last week as the application holds it"; on: root.model.isLive; onToggled: root.model.isLive = !on }
            Choice { text: "US weeks, Sun → Sat"; on: root.model.isUnitedStates; onToggled: root.model.isUnitedStates = !on }
            Choice { visible: root.store.isStarter; text: "Starter variant B · preview"; on: root.model.isPreview; onToggled: root.model.isPreview = !on }
            Choice { text: "Show weight in the recap"; on: root.model.showsWeight; onToggled: root.model.showsWeight = !on }
            Choice { text: "Offline, nothing cached"; on: root.model.isOffline; onToggled: root.model.isOffline = !on }

            RowLayout {
                spacing: 8
                Line { text: "Days logged this week: " + root.model.weekLoggedDays }
                IconButton { diameter: 36; symbol: "minus"; text: "One day less"; enabled: root.model.weekLoggedDays > 0; onClicked: --root.model.weekLoggedDays }
                IconButton { objectName: "oneDayMore"; diameter: 36; symbol: "plus"; text: "One day more"; enabled: root.model.weekLoggedDays < 7; onClicked: ++root.model.weekLoggedDays }
            }

            Heading { text: "Mock profile"; visible: !root.model.isLive }
            Repeater {
                model: root.model.isLive ? [] : root.model.profiles
                PickRow {
                    required property var modelData
                    text: modelData.id + " · " + modelData.name
                    detail: modelData.summary
                    picked: root.model.profile === modelData.id
                    onClicked: root.model.profile = modelData.id
                }
            }

            Heading { text: "How this person eats"; visible: root.model.habits.length > 0 }
            Repeater { model: root.model.habits; Fact { } }

            Heading { text: "Applied rules" }
            Repeater { model: root.model.rules; Fact { } }

            Heading { text: "Recap screens · click to begin there"; visible: root.store.hasRecap }
            Repeater {
                model: root.model.screens
                PickRow {
                    required property var modelData
                    text: modelData.title
                    detail: modelData.why
                    picked: modelData.on
                    onClicked: if (modelData.on) root.model.open(false, modelData.kind)
                }
            }

            Heading { text: "Cards" }
            WeeklyRecapCard { Layout.fillWidth: true; store: root.store }
            WeeklyRecapCard { Layout.fillWidth: true; store: root.store; roomy: true }
            WeeklyProgressCard { Layout.fillWidth: true; store: root.store; onExplained: explainer.open() }
            Loader {
                Layout.fillWidth: true
                active: root.store.focus.length > 0
                visible: active
                sourceComponent: FocusCard { store: root.store }
            }
            RecapInsideList { Layout.topMargin: 8 }
            RowLayout {
                spacing: 8
                RecapButton { objectName: "allRecaps"; quiet: true; text: "All recaps"; onClicked: all.open() }
                RecapButton { quiet: true; text: "Explainer"; onClicked: explainer.open() }
                RecapButton { quiet: true; text: "Feature"; onClicked: feature.open() }
                RecapButton { quiet: true; text: "Banner"; onClicked: banner.shown = true }
            }
        }
    }
    InAppBanner { id: banner; x: 10; width: parent.width - 20; z: 10; store: root.store }

    // A new week has a new store, which needs a presentation of its own.
    Repeater {
        model: [root.store]
        Item {
            id: presented
            required property RecapStore modelData
            RecapPresentation { store: presented.modelData }
        }
    }
    Sheet { id: all; kind: Sheet.Medium; name: qsTrId("recap.all.title"); AllRecapsView { model: root.model } }
    Sheet { id: explainer; RecapExplainerSheet { store: root.store } }
    Sheet { id: feature; RecapFeatureSheet { } }

    component Line: RecapText { size: 14; horizontalAlignment: Text.AlignLeft }
    component Heading: Line { Layout.topMargin: 14; face: "bold"; size: 16 }
    component Fact: RowLayout {
        id: fact
        required property var modelData
        Line { Layout.alignment: Qt.AlignTop; text: fact.modelData.label; color: Theme.text.tertiary }
        Line {
            text: fact.modelData.value
            face: "semiBold"
            color: fact.modelData.standsOut ? Theme.orange.orange900 : Theme.text.primary
            horizontalAlignment: Text.AlignRight
        }
    }
    component Choice: Item {
        id: choice
        property alias text: label.text
        property bool on
        signal toggled()
        Layout.fillWidth: true
        implicitHeight: Math.max(label.height, toggle.height)
        Line { id: label; anchors { left: parent.left; right: toggle.left; rightMargin: 8; verticalCenter: parent.verticalCenter } }
        AppSwitch { id: toggle; anchors { right: parent.right; verticalCenter: parent.verticalCenter } on: choice.on; text: label.text; onFlipped: choice.toggled() }
    }
}
