import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// How Nomivo looks and behaves on this device.
SettingsSection {
    id: root

    readonly property var scales: [0.9, 1, 1.25, 1.6]
    readonly property var appearances: ["automatic", "light", "dark"]

    SegmentsRow {
        objectName: "textSize"
        title: qsTrId("settings_text_size")
        options: [qsTrId("settings_text_small"), qsTrId("settings_text_normal"), qsTrId("settings_text_large"), qsTrId("settings_text_largest")]
        currentIndex: root.scales.findIndex(scale => Math.abs(scale - Theme.textScale) < 0.01)
        onPicked: index => Theme.textScale = root.scales[index]
    }
    SegmentsRow {
        objectName: "appearance"
        title: qsTrId("settings_appearance")
        options: [qsTrId("settings_appearance_automatic"), qsTrId("settings_appearance_light"), qsTrId("settings_appearance_dark")]
        currentIndex: root.appearances.indexOf(Theme.appearance)
        onPicked: index => Theme.appearance = root.appearances[index]
    }
    SettingsToggleRow {
        objectName: "reducedMotion"
        title: qsTrId("settings_reduced_motion")
        on: Motion.reduced
        onToggled: on => Motion.reduced = on
    }
    SettingsButtonRow {
        id: camera
        objectName: "camera"
        text: qsTrId("settings_camera")
        onClicked: cameras.openAt(camera)
        LazyMenu {
            id: cameras
            CameraMenu { }
        }
    }
    SettingsToggleRow {
        objectName: "stayInTray"
        visible: tray.available
        title: qsTrId("settings_stay_in_tray")
        subtitle: qsTrId("settings_stay_in_tray_subtitle")
        on: tray.wanted
        onToggled: on => tray.wanted = on
        StayInTray { id: tray }
    }
}
