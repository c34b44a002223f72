import QtQuick
import DesignSystem
import Nomivo.Trends

// The week on screen, between the ways to the one before and the one after.
Item {
    id: root

    required property TrendWeekViewModel graph

    implicitHeight: 36

    TrendPagerButton { id: earlier; graph: root.graph }
    Rectangle {
        anchors { left: earlier.right; right: later.left; leftMargin: 8; rightMargin: 8 }
        height: parent.height
        radius: height / 2
        color: Theme.background.primary
        RollingNumber {
            objectName: "week"
            anchors.centerIn: parent
            scale: Math.min(1, (parent.width - 16) / Math.max(1, implicitWidth))
            text: root.graph.weekLabel
            style: "calloutEmphasized"
        }
    }
    TrendPagerButton { id: later; anchors.right: parent.right; graph: root.graph; forward: true }
}
