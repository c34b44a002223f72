import QtQuick
import DesignSystem
import Nomivo.Trends

// The chart of a graph, on which one picks days and turns the pages.
ChartView {
    required property TrendGraph graph

    objectName: "chart"
    picks: true
    chart: graph.chart
    pickedPlace: graph.pickedPlace
    name: graph.title
    onTapped: place => graph.tap(place)
    onPicked: place => graph.drag(place)
    onPointed: place => graph.point(place)
    onMoved: by => graph.step(by)
    onTurned: by => graph.turn(by > 0)
    onPickedPlaceChanged: if (pickedPlace >= 0) Haptics.selection()
}
