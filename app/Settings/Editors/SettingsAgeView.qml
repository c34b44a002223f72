import QtQuick
import Nomivo.Settings
import Nomivo.Views

SettingsSheet {
    id: root
    title: qsTrId("settings_select_age")
    AgeInputView {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        onValidated: age => root.finish(SettingsEditors.setAge(age))
    }
}
