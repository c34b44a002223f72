import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// The categories of the settings, beside the one that is chosen.
NavPage {
    id: root

    required property SettingsCoordinator coordinator

    title: qsTrId("settings_navigation_title")
    flickable: page

    ScrollPage {
        id: page
        anchors.fill: parent
        contentHeight: list.height + 32
        Column {
            id: list
            x: 8
            y: 16
            width: page.width - 16
            Repeater {
                model: root.coordinator.categories
                SettingsButtonRow {
                    required property int modelData
                    objectName: "category" + modelData
                    text: root.coordinator.categoryTitle(modelData)
                    hasChevron: false
                    hasLine: false
                    isChosen: root.coordinator.category === modelData
                    onClicked: root.coordinator.category = modelData
                }
            }
        }
    }
}
