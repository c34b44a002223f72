import QtQuick
import Nomivo

// The home tab: one day, and the sheets over it.
Item {
    id: root

    readonly property HomeCoordinator coordinator: HomeCoordinator { }

    HomeView {
        anchors.fill: parent
        coordinator: root.coordinator
        sheets: sheets
    }
    HomeSheets { id: sheets; coordinator: root.coordinator }
    HealthQuestionSheet { }
}
