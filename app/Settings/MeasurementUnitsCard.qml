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
        tint: Theme.default.orange
        text: qsTrId("settings_unit_energy")
        value: root.settings.texts.energyUnit
        choice: SettingsEditors.EnergyUnit
    }
    Unit {
        objectName: "weightUnit"
        symbol: "figure.stand"
        tint: Theme.default.green2
        text: qsTrId("settings_unit_body_weight")
        value: root.settings.texts.weightUnit
        choice: SettingsEditors.WeightUnit
    }
    Unit {
        objectName: "volumeUnit"
        symbol: "drop.fill"
        tint: Theme.semantic.water
        text: qsTrId("settings_unit_liquids")
        value: root.settings.texts.volumeUnit
        choice: SettingsEditors.VolumeUnit
    }
    Unit {
        objectName: "distanceUnit"
        symbol: "ruler.fill"
        tint: Theme.kit.purple
        text: qsTrId("settings_unit_length")
        value: root.settings.texts.distanceUnit
        choice: SettingsEditors.DistanceUnit
    }
    Unit {
        objectName: "heightUnit"
        symbol: "arrow.up.and.down"
        tint: Theme.kit.pink
        text: qsTrId("settings_unit_height")
        value: root.settings.texts.heightUnit
        choice: SettingsEditors.HeightUnit
    }
}
