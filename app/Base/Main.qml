import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import Nomivo.Base

// The application's one window. It begins with the splash screen alone; what lies behind it is built as soon as
// there is a coordinator.
ApplicationWindow {
    id: window

    property AppCoordinatorViewModel coordinator: null

    width: 393
    height: 852
    minimumWidth: 360
    minimumHeight: 320
    title: "Nomivo"
    color: Theme.background.primary
    onCoordinatorChanged: build()
    Component.onCompleted: build()

    function build() {
        // By its file: what the application is made of is not loaded before the splash screen is drawn.
        if (coordinator && content.status === Loader.Null)
            content.setSource("AppCoordinatorView.qml", { coordinator: coordinator })
    }

    Loader {
        id: content
        objectName: "content"
        anchors.fill: parent
        focus: true
    }
    Loader {
        parent: window.T.Overlay.overlay
        anchors.fill: parent
        z: 2000
        active: !window.coordinator || window.coordinator.showsSplash
        // An empty item over the sheets would still keep the mouse wheel from them.
        visible: active
        sourceComponent: SplashScreen {
            isReady: content.status === Loader.Ready
            onFadedOut: window.coordinator.dismissSplashScreen()
        }
    }

    // Also over a sheet, which keeps other keys from the window, and from a widget.
    Shortcut { sequences: [StandardKey.Quit]; context: Qt.ApplicationShortcut; onActivated: Qt.quit() }
    Shortcut {
        sequences: [StandardKey.Close]
        context: Qt.ApplicationShortcut
        enabled: window.active // a widget has a window of its own
        onActivated: window.close()
    }
}
