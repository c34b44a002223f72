import QtQuick
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit
import Nomivo.Base
import Nomivo.Views

// Everything behind the splash screen: the tabs, and what appears over them. At the first start that is the
// questionnaire.
FocusScope {
    id: root

    required property AppCoordinatorViewModel coordinator

    Component.onCompleted: {
        TovuKoviUIKitConfig.primaryColor = Qt.binding(() => Theme.brand.brand500)
        TovuKoviUIKitConfig.secondaryColor = Qt.binding(() => Theme.default.greenDark)
    }

    focus: true

    TabCoordinatorView {
        anchors { fill: parent; topMargin: TovuKoviUIKitConfig.topInset }
        enabled: !root.coordinator.firstStart.isOpen
        // Nor does anybody hear it behind the questionnaire.
        visible: cover.opacity < 1
    }
    OnboardingCover {
        id: cover
        anchors { fill: parent; topMargin: TovuKoviUIKitConfig.topInset }
        firstStart: root.coordinator.firstStart
    }
    ToastHost { }
    StartQuestionsView { }
    Tray { coordinator: root.coordinator }
    Loader {
        active: TesterTools.areAvailable
        source: active ? "DebugTools.qml" : ""
    }

    Loader {
        id: notice
        parent: root.T.Overlay.overlay
        width: root.width
        z: 900
        active: root.coordinator.hasUnreadableRecords
        visible: active
        sourceComponent: UnreadableRecordsBanner { folder: root.coordinator.recordsFolder }
        Binding {
            target: TovuKoviUIKitConfig
            property: "topInset"
            value: notice.height
        }
    }

    PopupCard {
        id: failure
        confirmButton: qsTrId("OK")
    }
    Connections {
        target: root.coordinator
        function onPersistenceFailed(title, message) {
            failure.title = title
            failure.subtitle = message
            failure.open()
        }
    }
}
