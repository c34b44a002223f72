import QtQuick
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// A page behind a row of the settings.
NavPage {
    id: root

    // A SettingsCoordinator.Page
    required property int value
    property SettingsCoordinator coordinator
    property SettingsViewModel settings

    title: coordinator.pageTitle(value)
    flickable: page

    ScrollPage {
        id: page
        anchors.fill: parent
        contentHeight: content.height + 32
        Loader {
            id: content
            x: (page.width - width) / 2
            y: 16
            width: Math.min(page.width - 40, 560)
            sourceComponent: [details, units, device][root.value]
        }
    }
    Component { id: details; ProfileDetailsCard { coordinator: root.coordinator; settings: root.settings } }
    Component { id: device; ThisDeviceCard { } }
    Component { id: units; MeasurementUnitsCard { coordinator: root.coordinator; settings: root.settings } }
}
