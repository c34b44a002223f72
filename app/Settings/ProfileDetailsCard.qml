import QtQuick
import DesignSystem
import Nomivo.Settings
import Nomivo.Views

// Who somebody is, as far as the plan needs to know.
SettingsSection {
    id: root

    required property SheetCoordinator coordinator
    required property SettingsViewModel settings

    component Choice: SettingsButtonRow {
        property int choice
        onClicked: root.coordinator.show("choice", { choice: choice })
    }

    Choice {
        objectName: "gender"
        symbol: "person.fill"
        text: qsTrId("profileSettings_gender")
        value: root.settings.texts.gender
        choice: SettingsEditors.Gender
    }
    SettingsButtonRow {
        objectName: "age"
        symbol: "birthday.cake.fill"
        text: qsTrId("Settings.attributes.age.title")
        value: root.settings.texts.age
        onClicked: root.coordinator.show("age")
    }
    SettingsButtonRow {
        objectName: "height"
        symbol: "arrow.up.and.down"
        text: qsTrId("profileSettings_height")
        value: root.settings.texts.height
        onClicked: root.coordinator.show("height")
    }
    Choice {
        objectName: "activity"
        symbol: "thermometer.medium"
        text: qsTrId("settings_activity_level")
        value: root.settings.texts.activity
        choice: SettingsEditors.ActivityLevel
    }
    Choice {
        objectName: "trainings"
        symbol: "figure.strengthtraining.traditional"
        text: qsTrId("settings_trainings")
        value: root.settings.texts.trainings
        choice: SettingsEditors.Trainings
    }
}
