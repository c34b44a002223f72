import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Layouts
import DesignSystem

// The list of pages beside the chosen one, with switches for what changes their look.
ApplicationWindow {
    id: root

    required property var pages
    property string page: pages.length ? pages[0] : ""

    visible: true
    width: 1280
    height: 900
    title: "Nomivo gallery"
    color: Theme.background.tertiary

    component Choice: AbstractButton {
        id: choice
        property string value
        padding: 8
        contentItem: AppText {
            text: choice.text
            style: choice.checked ? "calloutEmphasized" : "callout"
            color: choice.checked ? Theme.brand.brand500 : Theme.text.secondary
        }
        background: Item { FocusRing { shown: choice.visualFocus; gap: 0; radius: 6 } }
    }

    RowLayout {
        anchors.fill: parent
        spacing: 0

        ColumnLayout {
            Layout.preferredWidth: 240
            Layout.margins: 12
            spacing: 8

            RowLayout {
                spacing: 0
                Repeater {
                    model: ["automatic", "light", "dark"]
                    Choice {
                        required property string modelData
                        text: modelData
                        checked: Theme.appearance === modelData
                        onClicked: Theme.appearance = modelData
                    }
                }
            }
            RowLayout {
                spacing: 0
                AppText { text: "Text"; style: "callout" }
                Repeater {
                    model: [0.8, 1, 1.3, 1.6]
                    Choice {
                        required property real modelData
                        text: modelData
                        checked: Math.abs(Theme.textScale - modelData) < 0.01
                        onClicked: Theme.textScale = modelData
                    }
                }
            }
            RowLayout {
                spacing: 0
                AppText { text: "Width"; style: "callout" }
                Repeater {
                    model: [320, 393, 700, 1000]
                    Choice {
                        required property int modelData
                        text: modelData
                        checked: view.width === modelData
                        onClicked: view.width = modelData
                    }
                }
            }
            ListView {
                Layout.fillWidth: true
                Layout.fillHeight: true
                clip: true
                model: root.pages
                delegate: Choice {
                    required property string modelData
                    width: ListView.view.width
                    text: modelData
                    checked: root.page === modelData
                    onClicked: root.page = modelData
                }
            }
        }
        Flickable {
            Layout.fillWidth: true
            Layout.fillHeight: true
            contentWidth: Math.max(width, view.width)
            contentHeight: view.height
            clip: true
            ScrollBar.vertical: ScrollBar {}

            PageView {
                id: view
                x: Math.max(0, (parent.width - width) / 2)
                width: 393
                height: Math.max(implicitHeight, root.height)
                page: root.page
            }
        }
    }
}
