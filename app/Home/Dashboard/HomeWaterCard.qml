import QtQuick
import DesignSystem
import Nomivo.Home
import Nomivo.Views

// The day's water as a figure and in glasses. The plus logs one more glass.
HomeCard {
    id: root

    required property HomeDashboardViewModel viewModel
    property bool isRoomy: false

    signal addClicked()

    // Who pressed the plus hears what it came to.
    property bool isAdding: false
    onTextChanged: {
        if (isAdding)
            ScreenReader.say(text)
        isAdding = false
    }

    implicitHeight: topPadding + head.height + 12 + glasses.height + bottomPadding
    clickable: true
    text: qsTrId("water.title") + ", " + viewModel.water.value + " " + viewModel.water.goal

    Item {
        width: root.availableWidth
        height: root.availableHeight

        Column {
            id: head
            width: parent.width
            HomeCardHeader {
                width: parent.width
                symbol: "drop.fill"
                title: qsTrId("water.title")
                addText: qsTrId("water.add_glass")
                onAddClicked: {
                    root.isAdding = true
                    root.addClicked()
                }
            }
            HomeMetricRow {
                width: parent.width
                value: root.viewModel.water.value
                suffix: root.viewModel.water.goal
                style: root.isRoomy ? "title2Emphasized" : "title3Emphasized"
            }
        }
        Item {
            id: glasses

            readonly property int columns: 5
            // In a small card they share the room, and stay apart.
            readonly property real smallWidth: Math.min(26, (width - 4 * (columns - 1)) / columns)
            readonly property size glass: root.isRoomy ? Qt.size(36, 42) : Qt.size(smallWidth, smallWidth * 15 / 13)
            readonly property real gap: root.isRoomy ? 12 : (width - columns * glass.width) / (columns - 1)

            anchors.bottom: parent.bottom
            width: parent.width
            height: Math.ceil(root.viewModel.water.glasses / columns) * (glass.height + 8) - 8

            Repeater {
                model: root.viewModel.water.glasses
                Image {
                    required property int index
                    x: index % glasses.columns * (width + glasses.gap)
                    y: Math.floor(index / glasses.columns) * (height + 8)
                    width: glasses.glass.width
                    height: glasses.glass.height
                    source: index < root.viewModel.water.filledGlasses ? "qrc:/pictures/Home/glass-full.svg"
                                                                      : "qrc:/pictures/Home/glass-empty.svg"
                    sourceSize: Qt.size(width * Screen.devicePixelRatio, height * Screen.devicePixelRatio)
                }
            }
        }
    }
}
