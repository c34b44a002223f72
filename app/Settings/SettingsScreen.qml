import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// The settings: a page after the other, or in a wide window one card with the categories beside their page.
FocusScope {
    id: root

    signal closed()

    readonly property SettingsCoordinator coordinator: SettingsCoordinator { }
    readonly property SettingsViewModel settings: SettingsViewModel { }
    readonly property bool wide: WindowPosture.wide

    focus: true
    Keys.onEscapePressed: closed()

    component Close: IconButton {
        objectName: "closeSettings"
        symbol: "xmark"
        text: qsTrId("common_action_close")
        onClicked: root.closed()
    }

    Rectangle { anchors.fill: parent; color: Theme.background.primary }
    // Nothing below is reached.
    MouseArea { anchors.fill: parent; acceptedButtons: Qt.AllButtons; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }

    CardSurface {
        id: frame
        // On whole points, so that texts stay sharp.
        x: Math.round((root.width - width) / 2)
        y: Math.round((root.height - height) / 2)
        width: root.wide ? Math.min(root.width - 48, 1000) : root.width
        height: root.wide ? Math.min(root.height - 48, 680) : root.height
        radius: 24
        visible: root.wide
    }
    Loader {
        id: list
        x: frame.x
        y: frame.y
        width: active ? Math.max(260, Math.min(360, frame.width * 0.3)) : 0
        height: frame.height
        active: root.wide
        sourceComponent: SettingsCategoryList {
            coordinator: root.coordinator
            leading: Close { }
        }
        Rectangle { x: parent.width; width: 1; height: parent.height; visible: root.wide; color: Theme.border.separator }
    }
    NavStack {
        x: list.x + list.width + (root.wide ? 1 : 0)
        y: frame.y
        width: frame.x + frame.width - x
        height: frame.height
        focus: true
        clip: root.wide
        path: root.coordinator.path
        initialItem: SettingsView {
            coordinator: root.coordinator
            settings: root.settings
            showsAll: !root.wide
            onRecalculationWanted: recalculation.open()
            leading: Close { visible: !root.wide }
        }
        destinations: NavDestination {
            type: "SettingsCoordinator::Page"
            SettingsPage { coordinator: root.coordinator; settings: root.settings }
        }
    }
    SettingsSheets { coordinator: root.coordinator }
    // Over the tabs as well, so that nobody leaves it without meaning to. Only a link leads away from it.
    Sheet {
        id: recalculation
        kind: Sheet.Full
        isDismissable: false
        name: qsTrId("settings_recalculate_plan")
        Loader {
            focus: true
            source: Routes.find("recalculatePlan").address
        }
    }
    onVisibleChanged: if (!visible) recalculation.close()
}
