import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// The categories of the settings, beside the one that is chosen.
NavPage {
    id: root

    required property SettingsCoordinator coordinator

    showsBar: false
    flickable: page

    ScrollPage {
        id: page
        anchors.fill: parent
        contentHeight: list.height + 32
        Column {
            id: list
            // The words stand below the title.
            y: 8
            width: page.width
            Repeater {
                model: root.coordinator.categories
                SettingsCategoryRow {
                    required property int modelData
                    objectName: "category" + modelData
                    text: root.coordinator.categoryTitle(modelData)
                    isChosen: root.coordinator.category === modelData
                    onClicked: {
                        root.coordinator.category = modelData
                        ScreenReader.say(text) // Its page opens beside it.
                    }
                }
            }
        }
    }
}
