import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// A daily target of the user's own, typed where it stands.
SettingsSheet {
    id: root

    required property string target
    property string symbol
    property color tint
    readonly property DailyTargetEditorViewModel viewModel: DailyTargetEditorViewModel { target: root.target }

    title: viewModel.title

    ProfileInput {
        id: frame
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        footnote: root.viewModel.footnote
        buttonText: qsTrId("settings_target_update")
        buttonEnabled: root.viewModel.canSave
        onConfirmed: root.finish(root.viewModel.save())

        Item {
            Layout.fillWidth: true
            Layout.preferredHeight: number.height + 80
            Row {
                anchors.centerIn: parent
                spacing: 6
                AppIcon {
                    anchors.verticalCenter: parent.verticalCenter
                    name: root.symbol
                    size: 30
                    color: Theme.dark ? root.tint : Qt.darker(root.tint, 1.25)
                }
                EditableNumberLabel {
                    id: number
                    objectName: "number"
                    text: root.viewModel.text || "0"
                    input: root.viewModel.input
                    isDimmed: root.viewModel.isEmpty
                    keyboardType: root.target === "water" ? KeyInputField.VolumePad : KeyInputField.NumberPad
                    focusesOnAppear: true
                    accessibleName: root.title
                    onBeginEditing: root.viewModel.beginTyping()
                    onProposed: input => root.viewModel.propose(input)
                }
                AppText {
                    y: number.baselineOffset - baselineOffset
                    text: root.viewModel.unit
                    visible: text
                    style: "headlineEmphasized"
                    color: Theme.text.quaternary
                }
            }
        }
    }
    // The number keeps the keyboard while it is typed.
    Shortcut {
        sequences: ["Return", "Enter"]
        enabled: number.isEditing && root.viewModel.canSave
        onActivated: frame.confirmed()
    }
}
