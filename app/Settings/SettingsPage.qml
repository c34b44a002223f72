import QtQuick
import DesignSystem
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
        SettingsPart {
            id: content
            x: (page.width - width) / 2
            y: 16
            width: Math.min(page.width - 32, 560)
            page: root.value
            coordinator: root.coordinator
            settings: root.settings
        }
    }
}
