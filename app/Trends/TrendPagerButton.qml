import DesignSystem
import Nomivo.Trends

// To the days before the ones on screen, or to those after them.
IconButton {
    required property TrendGraph graph
    property bool forward: false

    objectName: forward ? "later" : "earlier"
    diameter: 36
    fill: Theme.background.primary
    symbol: forward ? "chevron.right" : "chevron.left"
    text: forward ? qsTrId("Trends.pager.next") : qsTrId("Trends.pager.previous")
    enabled: forward ? graph.canGoForward : graph.canGoBack
    onClicked: {
        graph.turn(forward)
        ScreenReader.say(graph.daysText)
    }
}
