import QtQuick
import Nomivo.Base
import Nomivo.Views

// What is left of Nomivo when its window closes: an icon in the desktop's tray, where the user chose so, and the
// widgets on the desktop. Without either the program ends.
Item {
    id: root

    required property AppCoordinatorViewModel coordinator
    readonly property Window window: Window.window
    // The window closed before the desktop said whether it has a tray.
    property bool isUndecided: false

    function open() { coordinator.bringToFront(window) }

    StayInTray {
        id: choice
        onAvailableChanged: {
            const wasUndecided = root.isUndecided
            root.isUndecided = false
            if (wasUndecided && !available && desktop.count === 0 && !root.window.visible)
                Qt.quit()
        }
    }
    Loader {
        id: icon
        active: choice.wanted && choice.available
        source: "TrayIcon.qml"
        onLoaded: item.hasNews = Qt.binding(() => choice.hasNews)
    }
    DesktopWidgets {
        id: desktop
        onCountChanged: {
            if (count === 0 && !icon.item && !root.window.visible)
                Qt.quit()
        }
    }
    Loader {
        id: widgets
        active: desktop.count > 0
        Component.onCompleted: setSource("WidgetWindows.qml", { desktop: desktop })
    }
    Connections {
        target: widgets.item
        function onOpened(link, missesHealth) {
            root.open()
            root.coordinator.follow(link)
            root.coordinator.showToday() // whose figures it has
            if (missesHealth)
                root.coordinator.connectHealth()
        }
    }
    Connections {
        target: icon.item
        function onOpened() { root.open() }
    }
    Connections {
        target: root.window
        function onClosing(close) {
            root.isUndecided = choice.wanted && choice.isAwaited()
            if (!icon.item && desktop.count === 0 && !root.isUndecided)
                return
            close.accepted = false
            root.window.hide()
        }
    }
}
