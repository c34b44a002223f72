import QtQuick
import DesignSystem
import Nomivo.Debug

// A card of an inspection screen, line by line.
Rectangle {
    id: root

    required property var card

    implicitHeight: column.height + 32
    radius: 12
    color: Theme.surface.cardBackground

    Column {
        id: column
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 8
        AppText {
            width: parent.width
            text: root.card.title.toUpperCase()
            style: "subheadline2"
            color: Theme.text.tertiary
            wrapMode: Text.Wrap
        }
        Repeater {
            model: root.card.lines
            Loader {
                id: line
                required property var modelData
                width: column.width
                sourceComponent: modelData.kind === DebugLineKind.Row ? row : modelData.kind === DebugLineKind.Divider ? divider : text

                Component {
                    id: row
                    Item {
                        implicitHeight: Math.max(label.height, value.height)
                        AppText {
                            id: label
                            width: Math.min(implicitWidth, parent.width * 0.55)
                            rightPadding: 0
                            text: line.modelData.label
                            style: "callout"
                            color: Theme.text.secondary
                            wrapMode: Text.Wrap
                        }
                        AppText {
                            id: value
                            anchors.right: parent.right
                            width: parent.width - label.width - 12
                            text: line.modelData.value
                            style: line.modelData.isEmphasized ? "bodyEmphasized" : "callout"
                            color: line.modelData.tint ? Theme.kit[line.modelData.tint] : Theme.text.primary
                            horizontalAlignment: Text.AlignRight
                            wrapMode: Text.Wrap
                        }
                    }
                }
                Component {
                    id: divider
                    Rectangle { implicitHeight: 1; color: Theme.border.separator }
                }
                Component {
                    id: text
                    Column {
                        spacing: 2
                        AppText {
                            width: parent.width
                            text: line.modelData.label
                            style: line.modelData.kind === DebugLineKind.Food ? "callout"
                                 : line.modelData.kind === DebugLineKind.Heading ? "bodyEmphasized" : "subheadline"
                            color: line.modelData.kind === DebugLineKind.Warning ? Theme.default.orange
                                 : line.modelData.kind === DebugLineKind.Aside ? Theme.text.tertiary
                                 : line.modelData.kind === DebugLineKind.Note ? Theme.text.secondary : Theme.text.primary
                            wrapMode: Text.Wrap
                        }
                        AppText {
                            width: parent.width
                            visible: text
                            text: line.modelData.value
                            style: "subheadline"
                            color: Theme.text.secondary
                            wrapMode: Text.Wrap
                        }
                    }
                }
            }
        }
    }
}
