import QtQuick
import DesignSystem
import Nomivo.Trends

// The chart of a graph, on which one picks days and turns the pages. While nothing was ever recorded, it says how that
// begins.
Item {
    id: root

    required property TrendGraph graph
    property string beginHint
    property string beginText

    signal beginWanted(Item button)

    implicitHeight: beginning.active ? beginning.height + 56 : 0 // with the days below it

    Loader {
        id: beginning
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: parent.verticalCenter; verticalCenterOffset: -12 }
        width: parent.width - 32
        active: root.graph.isEmpty
        sourceComponent: TrendBeginning {
            text: root.beginHint
            buttonText: root.beginText
            onBegun: button => root.beginWanted(button)
        }
    }
    ChartView {
        objectName: "chart"
        // Its days can be picked below the button, too.
        anchors { top: beginning.active ? beginning.bottom : parent.top; bottom: parent.bottom; left: parent.left; right: parent.right }
        picks: true
        chart: root.graph.chart
        pickedPlace: root.graph.pickedPlace
        name: root.graph.title
        onTapped: place => root.graph.tap(place)
        onPicked: place => root.graph.drag(place)
        onPointed: place => root.graph.point(place)
        onMoved: by => root.graph.step(by)
        onTurned: by => root.graph.turn(by > 0)
        onPickedPlaceChanged: if (pickedPlace >= 0) Haptics.selection()
    }
}
