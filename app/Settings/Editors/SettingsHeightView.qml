import QtQuick
import Nomivo.Settings
import Nomivo.Views

SettingsSheet {
    id: root
    title: qsTrId("settings_select_height")
    HeightInputView {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        onValidated: height => root.finish(SettingsEditors.setHeight(height))
    }
}
