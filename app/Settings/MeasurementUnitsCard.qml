import QtQuick
import DesignSystem
import Nomivo.Settings

// In which units everything is shown.
SettingsSection {
    id: root

    required property SettingsCoordinator coordinator
    required property SettingsViewModel settings

    component Unit: SettingsButtonRow {
        property int choice
        onClicked: root.coordinator.show("choice", { choice: choice })
    }

    footnote: qsTrId("settings_units_footnote")

    Unit {
        objectName: "energyUnit"
        symbol: "bolt.fill"
        text: qsTrId("settings_unit_energy")
        value: root.settings.texts.energyUnit
        choice: SettingsEditors.EnergyUnit
    }
    Unit {
        objectName: "weightUnit"
        symbol: "figure.stand"
        text: qsTrId("settings_unit_body_weight")
        value: root.settings.texts.weightUnit
        choice: SettingsEditors.WeightUnit
    }
    Unit {
        objectName: "volumeUnit"
        symbol: "drop.fill"
        text: qsTrId("settings_unit_liquids")
        value: root.settings.texts.volumeUnit
        choice: SettingsEditors.VolumeUnit
    }
    Unit {
        objectName: "distanceUnit"
        symbol: "ruler.fill"
        text: qsTrId("settings_unit_length")
        value: root.settings.texts.distanceUnit
        choice: SettingsEditors.DistanceUnit
    }
    Unit {
        objectName: "heightUnit"
        symbol: "arrow.up.and.down"
        text: qsTrId("settings_unit_height")
        value: root.settings.texts.heightUnit
        choice: SettingsEditors.HeightUnit
    }
}
