import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile
import Nomivo.Views

// The profile tab: how one is doing, and the settings that cover it.
FocusScope {
    id: root

    focus: true
    property bool showsSettings: false
    readonly property SheetCoordinator coordinator: SheetCoordinator { }

    function goToBeginning() { showsSettings = false }

    ProfileView {
        anchors.fill: parent
        focus: !root.showsSettings
        enabled: !root.showsSettings
        visible: settings.opacity < 1
        coordinator: root.coordinator
        onSettingsWanted: root.showsSettings = true
    }
    Loader {
        id: settings
        anchors.fill: parent
        focus: root.showsSettings
        active: opacity > 0
        source: Routes.find("settings").address
        opacity: root.showsSettings ? 1 : 0
        Behavior on opacity { EaseMotion { time: 200 } }
        onLoaded: item.forceActiveFocus()
    }
    Connections {
        target: settings.item
        function onClosed() { root.showsSettings = false }
    }
    RouteSheet { coordinator: root.coordinator }
}
