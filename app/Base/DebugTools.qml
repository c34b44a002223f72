import QtQuick
import TovuKoviUIKit
import TovuDebugMenu
import Nomivo.Base
import Nomivo.Views

// Ctrl+Shift+D, and what testers see then. Exists outside of production only.
Item {
    id: root

    property DebugService service: null

    Component { id: made; DebugService { } }
    Connections {
        target: TesterTools
        function onDebugMenuRequested() {
            if (!root.service)
                root.service = made.createObject(root)
            root.service.menu.present()
        }
    }
    Connections {
        target: root.service
        function onAlert(title, message) {
            alert.title = title
            alert.subtitle = message
            alert.open()
        }
    }
    Shortcut {
        sequence: "Ctrl+Shift+D"
        context: Qt.ApplicationShortcut
        onActivated: TesterTools.presentDebugMenu()
    }

    DebugMenuSheet { menu: root.service?.menu ?? null }
    Loader {
        active: root.service
        sourceComponent: RouteSheet { coordinator: root.service.screens }
    }
    PopupCard { id: alert; confirmButton: "OK" }
}
