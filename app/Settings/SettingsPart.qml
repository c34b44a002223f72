import QtQuick
import Nomivo.Settings

// What lies behind a row of the settings: on a page of its own, or open among the others where there is room.
Loader {
    id: root

    // A SettingsCoordinator.Page
    required property int page
    required property SettingsCoordinator coordinator
    required property SettingsViewModel settings
    property bool isOpen: false

    readonly property string title: isOpen ? coordinator.pageTitle(page) : ""

    sourceComponent: [details, units, device][page]

    Component { id: details; ProfileDetailsCard { coordinator: root.coordinator; settings: root.settings; title: root.title } }
    Component { id: units; MeasurementUnitsCard { coordinator: root.coordinator; settings: root.settings; title: root.title } }
    Component { id: device; ThisDeviceCard { title: root.title } }
}
