import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Base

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
        anchors.fill: parent
        enabled: !root.coordinator.firstStart.isOpen
    }
    OnboardingCover {
        anchors.fill: parent
        firstStart: root.coordinator.firstStart
    }
    ToastHost { }
    StartQuestionsView { }
    Tray { }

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
