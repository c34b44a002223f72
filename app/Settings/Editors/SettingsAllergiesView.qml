import QtQuick
import Nomivo.Settings
import Nomivo.Views

SettingsSheet {
    id: root
    title: qsTrId("settings_select_exclusions")
    AllergiesInputView {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        exclusions: SettingsEditors.exclusions()
        onValidated: exclusions => root.finish(SettingsEditors.setExclusions(exclusions))
    }
}
