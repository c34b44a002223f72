import QtQuick
import DesignSystem
import Nomivo.Trends

// How much time a chart shows, and the way to the time before.
Item {
    id: root

    required property WeightGraphModel graph

    implicitHeight: segments.height

    TrendPagerButton { id: earlier; anchors.verticalCenter: parent.verticalCenter; graph: root.graph }
    Segments {
        id: segments
        objectName: "frequency"
        anchors { left: earlier.right; right: later.left; margins: 8 }
        stretched: true
        textStyle: "calloutEmphasized"
        options: root.graph.frequencies
        spokenOptions: root.graph.spokenFrequencies
        currentIndex: root.graph.frequency
        onPicked: index => root.graph.setFrequency(index)
    }
    TrendPagerButton {
        id: later
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        graph: root.graph
        forward: true
    }
}
