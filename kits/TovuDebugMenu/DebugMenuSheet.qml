import QtQuick
import TovuKoviUIKit
import TovuDebugMenu

// Shows the debug menu over everything whenever it is asked for; while it is open, nothing happens.
Sheet {
    id: root

    property DebugMenu menu: null

    readonly property Connections requests: Connections {
        target: root.menu
        function onPresented() {
            if (!root.isOpen)
                root.open()
        }
    }

    kind: Sheet.Large
    name: "Debug"

    NavStack {
        objectName: "debugMenu"
        initialItem: DebugPageView { page: root.menu.page() }
    }
}
