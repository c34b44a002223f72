import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Home
import Nomivo.Views

// Logs an amount of water, for a sheet as high as its content.
NavPage {
    id: root

    property date date // the selected day when it is not set
    readonly property AddWaterViewModel viewModel: AddWaterViewModel { }

    title: viewModel.title
    leading: CloseButton { }
    Component.onCompleted: if (!isNaN(date)) viewModel.date = date
    // After the amount was typed, or chosen with the buttons
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat && viewModel.amount !== 0) log() }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat && viewModel.amount !== 0) log() }

    // An amount can be typed at once.
    Keys.onPressed: event => {
        event.accepted = /^[-\d]$/.test(event.text)
        if (event.accepted)
            number.insert(event.text)
    }

    function log() {
        if (!viewModel.isMeant() || !Storing.succeeded(viewModel.log()))
            return
        ScreenReader.say(qsTrId("water_logged_spoken").arg(viewModel.amountText + " " + viewModel.unitText))
        SheetStack.dismiss()
    }

    Column {
        x: 16
        width: root.width - 32
        bottomPadding: 16
        spacing: 16

        Item {
            width: parent.width
            height: 160

            GlassButton {
                objectName: "lessWater"
                anchors { right: middle.left; rightMargin: 16; verticalCenter: parent.verticalCenter }
                size: GlassButton.Regular
                symbol: "minus"
                text: qsTrId("Remove water")
                enabled: root.viewModel.canTakeAway
                autoRepeat: true
                KeyboardHints.leavesReturn: true
                onClicked: root.viewModel.decrement()
            }
            Column {
                id: middle
                anchors.centerIn: parent
                width: 168
                spacing: 4

                Item {
                    anchors.horizontalCenter: parent.horizontalCenter
                    width: number.width + 4 + unit.width
                    height: number.height

                    EditableNumberLabel {
                        id: number
                        text: root.viewModel.amountText
                        input: root.viewModel.input
                        isDimmed: root.viewModel.amount === 0
                        keyboardType: KeyInputField.VolumePad
                        takesMinus: true
                        leavesReturn: true
                        accessibleName: qsTrId("water.amount")
                        onBeginEditing: root.viewModel.beginInput()
                        onProposed: input => root.viewModel.updateInput(input)
                    }
                    AppText {
                        id: unit
                        anchors { left: number.right; leftMargin: 4; baseline: number.baseline }
                        text: root.viewModel.unitText
                        style: "headlineEmphasized"
                        color: Theme.text.quaternary
                    }
                    // A lone 0 is easily missed.
                    TapHandler { margin: 12; onTapped: number.edit() }
                }
                AppText {
                    anchors.horizontalCenter: parent.horizontalCenter
                    text: root.viewModel.glassesText
                    objectName: "glasses"
                    style: "calloutEmphasized"
                    color: Theme.text.tertiary
                }
            }
            GlassButton {
                objectName: "moreWater"
                anchors { left: middle.right; leftMargin: 16; verticalCenter: parent.verticalCenter }
                size: GlassButton.Regular
                symbol: "plus"
                text: qsTrId("Add water")
                focus: true
                autoRepeat: true
                KeyboardHints.leavesReturn: true
                onClicked: root.viewModel.increment()
            }
        }
        InputDoubt {
            width: parent.width
            text: root.viewModel.question
            horizontalAlignment: Text.AlignHCenter
        }
        Hairline { width: parent.width; color: Theme.border.separator }
        Item {
            width: parent.width
            height: 28
            AppText {
                anchors.verticalCenter: parent.verticalCenter
                text: qsTrId("Goal")
                style: "callout"
            }
            AppText {
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                text: root.viewModel.goalText
                style: "calloutEmphasized"
            }
        }
        AppButton {
            objectName: "logWater"
            width: parent.width
            text: root.viewModel.amount < 0 ? qsTrId("water.remove_from_journal") : qsTrId("Log to journal")
            enabled: root.viewModel.amount !== 0
            onClicked: root.log()
        }
    }
}
