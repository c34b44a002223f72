import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// Shifts the day's energy between the macronutrients, a hundredth at a time.
SettingsSheet {
    id: root

    readonly property MacroBalanceEditorViewModel viewModel: MacroBalanceEditorViewModel { }
    readonly property var colors: [Theme.semantic.protein, Theme.semantic.carbs, Theme.semantic.fat]
    readonly property var pictures: ["Onboarding/proteins-ico", "Onboarding/gluten-ico", "Onboarding/fat-ico"]

    title: qsTrId("settings_macro_balance_title")

    function save() {
        if (viewModel.canSave)
            finish(viewModel.save())
    }

    Column {
        Keys.onReturnPressed: event => { if (!event.isAutoRepeat) root.save() }
        Keys.onEnterPressed: event => { if (!event.isAutoRepeat) root.save() }
        x: 16
        width: root.width - 32
        topPadding: 16
        bottomPadding: 12
        spacing: 20

        MacroNutritionRing {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 150
            height: 150
            lineWidth: 14
            segments: root.viewModel.shares.map((share, i) => ({ fraction: share.fraction, color: root.colors[i] }))
                                           .filter(segment => segment.fraction > 0)
            RollingNumber { objectName: "total"; text: root.viewModel.totalText }
        }
        Column {
            width: parent.width
            spacing: 8
            Repeater {
                model: 3
                CardSurface {
                    id: row
                    required property int index
                    readonly property macroShare share: root.viewModel.shares[index]
                    width: parent.width
                    height: 64
                    Picture {
                        id: picture
                        x: 16
                        anchors.verticalCenter: parent.verticalCenter
                        width: 24
                        height: 24
                        name: root.pictures[row.index]
                    }
                    Column {
                        anchors { left: picture.right; leftMargin: 12; right: less.left; rightMargin: 8; verticalCenter: parent.verticalCenter }
                        spacing: 2
                        AppText { width: parent.width; text: row.share.title; style: "bodyEmphasized"; elide: Text.ElideRight }
                        AppText { text: row.share.grams; style: "subheadline"; color: Theme.text.tertiary }
                    }
                    GlassButton {
                        id: less
                        objectName: "less" + row.index
                        anchors { right: percent.left; verticalCenter: parent.verticalCenter }
                        size: GlassButton.Small
                        symbol: "minus"
                        text: qsTrId("settings_macro_balance_decrease").arg(row.share.title)
                        enabled: row.share.percent > 0
                        autoRepeat: true
                        KeyboardHints.leavesReturn: true // which saves
                        onClicked: root.viewModel.change(row.index, -1)
                    }
                    AppText {
                        id: percent
                        anchors { right: more.left; verticalCenter: parent.verticalCenter }
                        width: 60
                        text: row.share.percentText
                        style: "headline"
                        horizontalAlignment: Text.AlignHCenter
                    }
                    GlassButton {
                        id: more
                        objectName: "more" + row.index
                        anchors { right: parent.right; rightMargin: 12; verticalCenter: parent.verticalCenter }
                        size: GlassButton.Small
                        symbol: "plus"
                        text: qsTrId("settings_macro_balance_increase").arg(row.share.title)
                        enabled: row.share.percent < 100
                        autoRepeat: true
                        KeyboardHints.leavesReturn: true // which saves
                        onClicked: root.viewModel.change(row.index, 1)
                    }
                }
            }
        }
        AppText {
            width: parent.width
            text: root.viewModel.footnote
            style: "callout"
            scalable: true
            color: root.viewModel.isWhole ? Theme.text.tertiary : Theme.semantic.status.critical
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
        Column {
            width: parent.width
            spacing: 4
            ContinueButton {
                text: qsTrId("settings_target_update")
                enabled: root.viewModel.canSave
                onClicked: root.save()
            }
            PopupButton {
                objectName: "reset"
                width: parent.width
                text: qsTrId("settings_macro_balance_reinitialize")
                enabled: !root.viewModel.isRecommended
                opacity: enabled ? 1 : 0.4
                onClicked: root.viewModel.reset()
            }
        }
    }
}
