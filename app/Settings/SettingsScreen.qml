import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// The settings: a page after the other, or the list of categories beside them in a wide window.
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

    Loader {
        id: list
        width: active ? Math.max(260, Math.min(360, root.width * 0.34)) : 0
        height: parent.height
        active: root.wide
        sourceComponent: SettingsCategoryList {
            coordinator: root.coordinator
            leading: Close { }
        }
    }
    NavStack {
        anchors { left: list.right; right: parent.right; top: parent.top; bottom: parent.bottom }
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
