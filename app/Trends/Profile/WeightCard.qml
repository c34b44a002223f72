import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// How the weight went, with a button for the next weigh-in. Its head opens the page behind it.
HomeCard {
    id: root

    required property SheetCoordinator coordinator
    readonly property WeightGraphModel graph: WeightGraphModel { isActive: root.visible }

    objectName: "weightCard"

    function add() {
        graph.beginLogging()
        coordinator.show("updateWeight", graph.pickedPlace >= 0 ? { date: graph.displayedDay } : {})
    }

    // A new weigh-in is seen at once when its sheet has closed.
    Connections {
        target: root.coordinator
        function onSheetChanged() { if (!root.coordinator.sheet) root.graph.finishLogging() }
    }

    Column {
        width: root.availableWidth
        spacing: 12

        Item {
            width: parent.width
            height: head.height
            TrendCardHead {
                id: head
                objectName: "openWeight"
                width: parent.width
                graph: root.graph
                symbol: "figure.stand"
                emptyText: qsTrId("Trends.weight.noneOnDay")
                onClicked: root.coordinator.show("weightTrend", { frequency: root.graph.frequency, offset: root.graph.offset })
            }
            GlassButton {
                objectName: "addWeight"
                anchors { right: parent.right; top: parent.top; topMargin: -4 }
                size: GlassButton.Mini
                symbol: root.graph.justLogged ? "checkmark" : "plus"
                ink: root.graph.justLogged ? "white" : Theme.text.primary
                fill: root.graph.justLogged ? Theme.brand.brand500 : Theme.surface.neutral100
                text: qsTrId("Trends.add.accessibilityLabel")
                onClicked: root.add()
            }
        }
        WeightChart {
            width: parent.width
            height: WindowPosture.wide ? 220 : 160
            graph: root.graph
            onBeginWanted: root.add()
        }
        TrendFrequencyBar { width: parent.width; graph: root.graph }
    }
}
