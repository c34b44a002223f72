import QtQuick
import Nomivo.Settings
import Nomivo.Views

// The profile's details with their editors, for a page of another feature.
FocusScope {
    id: root

    readonly property SheetCoordinator coordinator: SheetCoordinator { }

    implicitHeight: card.height

    ProfileDetailsCard {
        id: card
        width: parent.width
        coordinator: root.coordinator
        settings: SettingsViewModel { }
    }
    SettingsSheets { coordinator: root.coordinator }
}
