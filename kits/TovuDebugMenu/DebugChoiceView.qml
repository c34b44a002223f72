import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import TovuDebugMenu

// The choices of a row. The marks follow the row, which follows its module.
NavPage {
    id: root

    required property DebugRow row

    title: row.title
    flickable: flickable
    Component.onCompleted: row.shown()

    component Line: PlainButton {
        id: line
        property string symbol
        property color ink: Theme.text.primary
        width: parent.width
        implicitHeight: 48
        contentItem: Item {
            AppIcon {
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                name: line.symbol
                size: 22
                color: line.ink
            }
            AppText {
                x: 52
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - 68
                text: line.text
                color: line.ink
                elide: Text.ElideRight
            }
        }
        background: Item { FocusRing { anchors.margins: 4; shown: line.visualFocus; radius: 12 } }
    }

    Flickable {
        id: flickable
        anchors.fill: parent
        contentHeight: column.height + 32

        Column {
            id: column
            x: 16
            y: 8
            width: parent.width - 32
            spacing: 20
            CardSurface {
                width: parent.width
                height: choices.height
                Column {
                    id: choices
                    width: parent.width
                    Repeater {
                        model: root.row.choices
                        Line {
                            required property int index
                            required property string modelData
                            readonly property bool isChosen: root.row.chosen.includes(index)
                            objectName: modelData
                            text: modelData
                            symbol: root.row.takesMany ? isChosen ? "checkmark.square.fill" : "square"
                                                       : isChosen ? "smallcircle.filled.circle" : "circle"
                            ink: isChosen ? Theme.brand.brand500 : root.row.takesMany ? Theme.text.tertiary : Theme.text.primary
                            checkable: true
                            Spoken.checked: isChosen
                            onClicked: root.row.choose(index)
                        }
                    }
                }
            }
            CardSurface {
                width: parent.width
                height: others.height
                visible: root.row.isClearable
                Column {
                    id: others
                    width: parent.width
                    Line {
                        visible: root.row.takesMany && root.row.chosen.length < root.row.choices.length
                        text: "Select all"
                        symbol: "plus.circle"
                        ink: Theme.brand.brand500
                        onClicked: root.row.chooseAll()
                    }
                    Line {
                        enabled: root.row.hasSelection
                        text: enabled ? "Clear Selection" : "No Selection"
                        symbol: "trash"
                        ink: enabled ? Theme.semantic.status.critical : Theme.text.tertiary
                        onClicked: root.row.clear()
                    }
                }
            }
        }
    }
}
