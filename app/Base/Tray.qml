import QtQuick
import Nomivo.Base
import Nomivo.Views

// Where the user chose so, a closed window stays in the desktop's tray.
Item {
    id: root

    readonly property Window window: Window.window

    StayInTray { id: choice }
    Loader {
        id: icon
        active: choice.wanted && choice.available
        source: "TrayIcon.qml"
        onLoaded: item.hasNews = Qt.binding(() => choice.hasNews)
    }
    Connections {
        target: icon.item
        function onOpened() {
            root.window.show()
            root.window.raise()
            root.window.requestActivate()
        }
    }
    Connections {
        target: root.window
        function onClosing(close) {
            if (!icon.item)
                return
            close.accepted = false
            root.window.hide()
        }
    }
}
