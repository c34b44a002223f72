import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit
import Nomivo.Base

// The application's one window. From back to front: tabs, sheets and pop-ups, toasts, splash.
ApplicationWindow {
    id: window

    required property AppCoordinatorViewModel coordinator

    width: 393
    height: 852
    minimumWidth: 360
    minimumHeight: 480
    title: "Nomivo"
    color: Theme.background.primary
    Component.onCompleted: {
        TovuKoviUIKitConfig.primaryColor = Qt.binding(() => Theme.brand.brand500)
        TovuKoviUIKitConfig.secondaryColor = Qt.binding(() => Theme.default.greenDark)
    }

    TabCoordinatorView {
        id: tabs
        anchors.fill: parent
    }
    ToastHost { }

    Loader {
        parent: window.T.Overlay.overlay
        anchors.fill: parent
        z: 2000
        active: window.coordinator.showsSplash
        sourceComponent: SplashScreen {
            onFinished: fadeOut()
            onFadedOut: window.coordinator.dismissSplashScreen()
        }
    }

    PopupCard {
        id: failure
        confirmButton: qsTrId("OK")
    }
    Connections {
        target: window.coordinator
        function onPersistenceFailed(title, message) {
            failure.title = title
            failure.subtitle = message
            failure.open()
        }
    }

    Shortcut { sequences: [StandardKey.Quit]; onActivated: Qt.quit() }
}
