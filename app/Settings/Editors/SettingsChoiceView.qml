import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Settings
import Nomivo.Views

// One of a few answers for a setting.
SettingsSheet {
    id: root

    // A SettingsEditors.Choice
    required property int choice
    readonly property settingsChoice setting: SettingsEditors.choice(choice)
    property int selection: setting.current

    title: setting.title

    function select(index) {
        const card = cards.itemAt(index)
        if (!card)
            return
        if (selection !== index)
            Haptics.selection()
        selection = index
        card.forceActiveFocus(Qt.TabFocusReason)
    }

    ProfileInput {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        footnote: root.setting.footnote
        buttonEnabled: root.selection >= 0
        onConfirmed: root.finish(SettingsEditors.choose(root.choice, root.selection))

        Column {
            Layout.fillWidth: true
            spacing: 8
            Repeater {
                id: cards
                model: root.setting.items
                OnboardingRadioCard {
                    required property int index
                    required property var modelData
                    objectName: "answer" + index
                    width: parent.width
                    item: modelData
                    isSelected: root.selection === index
                    showsSelectionIndicator: true
                    scaledText: true
                    focus: index === Math.max(0, root.setting.current)
                    onClicked: root.selection = index
                    Keys.onUpPressed: root.select(index - 1)
                    Keys.onDownPressed: root.select(index + 1)
                }
            }
        }
    }
}
