import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import TovuDebugMenu

// A page of the debug menu: groups of rows below each other.
NavPage {
    id: root

    required property DebugPage page

    title: page.title
    flickable: flickable
    trailing: CloseButton { }

    Flickable {
        id: flickable
        anchors.fill: parent
        contentHeight: column.height + 32
        flickableDirection: Flickable.VerticalFlick
        ScrollBar.vertical: PageScrollBar { }

        Column {
            id: column
            x: 16
            y: 8
            width: parent.width - 32
            spacing: 20
            Repeater {
                model: root.page.groups
                Column {
                    id: group
                    required property var modelData
                    width: column.width
                    spacing: 8
                    AppText {
                        visible: text.trim()
                        width: parent.width
                        text: group.modelData.title
                        style: "subheadline2"
                        color: Theme.text.tertiary
                        wrapMode: Text.Wrap
                    }
                    CardSurface {
                        width: parent.width
                        height: rows.height
                        Column {
                            id: rows
                            width: parent.width
                            Repeater {
                                model: group.modelData.rows
                                DebugRowView {
                                    required property DebugRow modelData
                                    width: rows.width
                                    row: modelData
                                }
                            }
                        }
                    }
                }
            }
        }
    }
}
