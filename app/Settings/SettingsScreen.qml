import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// The settings: a page after the other, or in a wide window the categories beside their page.
FocusScope {
    id: root

    signal closed()

    readonly property SettingsCoordinator coordinator: SettingsCoordinator { }
    readonly property SettingsViewModel settings: SettingsViewModel { }
    readonly property bool wide: WindowPosture.wide

    focus: true
    Accessible.role: Accessible.Grouping
    Accessible.name: bar.title
    Keys.onEscapePressed: closed()
    // What lies behind a row stands open in its category then.
    onWideChanged: if (wide) coordinator.path.clear()

    component Close: IconButton {
        objectName: "closeSettings"
        symbol: "xmark"
        text: qsTrId("common_action_close")
        onClicked: root.closed()
    }

    Rectangle { anchors.fill: parent; color: Theme.background.primary }
    // Nothing below is reached.
    MouseArea { anchors.fill: parent; acceptedButtons: Qt.AllButtons; hoverEnabled: true; onWheel: wheel => wheel.accepted = true }

    // Where the tabs have their title and their cards
    NavBar {
        id: bar
        // On whole points, so that texts stay sharp.
        x: Math.round((root.width - width) / 2)
        width: root.wide ? Math.min(root.width, 1200) : root.width
        height: root.wide ? implicitHeight : 0
        visible: root.wide
        largeTitle: true
        title: qsTrId("settings_navigation_title")
        trailing: Close { }
    }
    Loader {
        id: list
        x: bar.x
        y: bar.height
        width: active ? Math.min(280, bar.width * 0.3) : 0
        height: root.height - y
        active: root.wide
        sourceComponent: SettingsCategoryList { coordinator: root.coordinator }
    }
    NavStack {
        x: list.x + list.width
        y: bar.height
        // To the window's edge, where its scroll bar stands
        width: root.width - x
        height: root.height - y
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
