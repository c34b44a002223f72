import QtQuick
import DesignSystem
import Nomivo.Views

// Logs a dish; says what a portion of it comes to.
PressScale {
    id: root

    property string title
    property string figures
    property var macros: [] // of MacroFigure

    text: title + ", " + Typography.spoken(figures)
    pressedScale: 0.98
    height: card.height

    CardSurface {
        id: card
        width: root.width
        height: column.height + 32
        color: Theme.background.elevatedSecondary

        Column {
            id: column
            x: 16
            y: 16
            width: parent.width - 32
            spacing: 14
            Item {
                width: parent.width
                height: 44
                Column {
                    anchors.verticalCenter: parent.verticalCenter
                    width: parent.width - 56
                    spacing: 2
                    AppText { width: parent.width; text: root.title; style: "headlineEmphasized"; elide: Text.ElideRight }
                    AppText { width: parent.width; text: root.figures; style: "callout"; color: Theme.text.secondary; elide: Text.ElideRight }
                }
                Rectangle {
                    anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                    width: 44
                    height: 44
                    radius: 22
                    color: Theme.brand.brand500
                    AppIcon { anchors.centerIn: parent; name: "plus"; size: 26; color: Theme.text.contrast }
                }
            }
            Row {
                width: parent.width
                Repeater {
                    model: root.macros
                    Row {
                        id: figure
                        required property macroFigure modelData
                        width: column.width / 3
                        spacing: 8
                        Rectangle {
                            anchors.verticalCenter: parent.verticalCenter
                            width: 4
                            height: 28
                            radius: 2
                            color: Theme.semantic[figure.modelData.token]
                        }
                        Column {
                            anchors.verticalCenter: parent.verticalCenter
                            width: parent.width - 16
                            AppText { text: figure.modelData.amount; style: "calloutEmphasized" }
                            AppText { width: parent.width; text: figure.modelData.name; style: "subheadline"; color: Theme.text.secondary; elide: Text.ElideRight }
                        }
                    }
                }
            }
        }
    }
}
