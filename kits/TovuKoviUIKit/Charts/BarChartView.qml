import QtQuick
import DesignSystem
import TovuKoviUIKit

// A few values as bars, beside a goal. A click on a bar shows its value, a second one hides it.
Item {
    id: root

    property var values: []
    property var labels: []
    // What the bars say when they are selected, in their order
    property var texts: []
    property var goal: undefined
    property string goalText
    property color barColor: TovuKoviUIKitConfig.primaryColor
    property color inactiveBarColor: Theme.kit.gray3
    property int selectedIndex: -1
    // What the bars are about, for those who hear it
    property alias name: view.name

    function select(index) { selectedIndex = texts[index] !== undefined ? index : -1 }

    implicitHeight: 200
    onValuesChanged: selectedIndex = -1

    ChartView {
        id: view
        anchors.fill: parent
        picks: root.values.length > 0
        pickedPlace: root.selectedIndex
        chart: KitCharts.bars(root.values, root.labels, root.goal, root.height - 24, root.selectedIndex, root.barColor, root.inactiveBarColor)
        Accessible.description: root.texts[root.selectedIndex] ?? ""
        onTapped: place => root.select(place === root.selectedIndex ? -1 : place)
        onPicked: place => root.select(place)
        onMoved: by => root.select(Math.max(0, Math.min(root.values.length - 1, root.selectedIndex + by)))
        onPickedPlaceChanged: if (pickedPlace >= 0) Haptics.selection()
    }
    AppText {
        // Beside the marker, never below it
        x: root.selectedIndex * 2 < root.values.length ? parent.width - width : 0
        visible: root.goal !== undefined
        text: root.goalText
        style: "subheadline2"
        color: Theme.text.secondary
    }
    Rectangle {
        id: marker
        readonly property real slot: root.width / Math.max(1, root.values.length)
        x: Math.max(0, Math.min(root.width - width, (root.selectedIndex + 0.5) * slot - width / 2))
        y: Math.max(0, root.height - 24 - KitCharts.barHeight(view.chart, root.selectedIndex) - height - 4)
        width: value.implicitWidth + 16
        height: 24
        radius: 12
        color: root.barColor
        opacity: root.selectedIndex >= 0 ? 1 : 0
        Behavior on opacity { EaseMotion { time: 150 } }
        AppText {
            id: value
            anchors.centerIn: parent
            text: root.texts[root.selectedIndex] ?? ""
            style: "subheadlineEmphasized"
            color: Theme.text.contrast
        }
    }
}
