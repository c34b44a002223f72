import QtQuick
import DesignSystem
import Nomivo.Activity

// An activity as a card: what it was, its large figure, and the lines of what else is known.
PressScale {
    id: root

    property color tint
    property string symbol
    property string figure
    property string unit
    property list<activityMetric> metrics
    // At the end of the first line.
    property alias trailing: corner.data

    implicitHeight: 124
    padding: 16
    radius: 24
    Accessible.description: {
        let said = root.figure + " " + root.unit
        for (let i = 0; i < metrics.length; ++i)
            said += ", " + metrics[i].title + " " + metrics[i].value
        return said
    }

    background: ShadedBox {
        radius: root.radius
        color: Qt.darker(root.tint, 1.2)
        endColor: root.tint
        horizontal: true
        Item {
            anchors.fill: parent
            clip: true
            AppIcon {
                x: parent.width - width * 0.9
                y: (parent.height - height) / 2
                name: root.symbol
                size: 160
                color: "black"
                opacity: 0.1
            }
        }
    }

    Item {
        width: root.availableWidth
        height: root.availableHeight

        Row {
            id: header
            width: parent.width - corner.width - 8
            spacing: 8
            AppIcon { name: root.symbol; size: 24; color: "white" }
            AppText {
                anchors.verticalCenter: parent.verticalCenter
                width: Math.min(implicitWidth, parent.width - 32)
                text: root.text
                style: "calloutEmphasized"
                color: Theme.text.onDark
                elide: Text.ElideRight
            }
        }
        Item {
            id: corner
            anchors.right: parent.right
            width: childrenRect.width
            height: 24
        }
        Item {
            anchors.bottom: parent.bottom
            width: unit.x + unit.width
            height: figure.height
            transformOrigin: Item.BottomLeft
            scale: Math.min(1, (lines.x - 12) / Math.max(1, width))
            AppText {
                id: figure
                text: root.figure
                style: "title1Emphasized"
                color: Theme.text.onDark
            }
            AppText {
                id: unit
                anchors { left: figure.right; leftMargin: 4; baseline: figure.baseline }
                text: root.unit
                style: "callout"
                color: Theme.text.onDark
            }
        }
        Column {
            id: lines
            anchors { right: parent.right; bottom: parent.bottom; bottomMargin: 4 }
            spacing: 4
            Repeater {
                model: root.metrics
                Row {
                    required property activityMetric modelData
                    anchors.right: parent.right
                    spacing: 8
                    AppText {
                        text: modelData.title
                        style: "callout"
                        color: Theme.text.onDark
                    }
                    AppText {
                        width: Math.min(implicitWidth, 160)
                        text: modelData.value
                        style: "calloutEmphasized"
                        color: Theme.text.onDark
                        elide: Text.ElideRight
                    }
                }
            }
        }
    }
}
