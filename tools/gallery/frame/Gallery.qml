import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// The list of pages beside the chosen one, with switches for what changes their look.
ApplicationWindow {
    id: root

    required property var pages
    property int index: 0

    visible: true
    width: 1280
    height: 900
    title: "Nomivo gallery"
    color: Theme.background.quaternary

    component Choice: Column {
        id: choice

        property alias label: label.text
        property var values: []
        property var current

        signal picked(var value)

        width: parent.width
        spacing: 4
        AppText { id: label; style: "subheadline"; color: Theme.text.tertiary }
        Row {
            spacing: 4
            Repeater {
                model: choice.values
                PlainButton {
                    id: button
                    required property var modelData
                    readonly property bool chosen: modelData === choice.current
                    text: modelData
                    padding: 6
                    leftPadding: 10
                    rightPadding: 10
                    onClicked: choice.picked(modelData)
                    contentItem: AppText { text: button.text; style: "callout"; color: button.chosen ? Theme.text.contrast : Theme.text.primary }
                    background: RoundedBox {
                        radius: 8
                        color: button.chosen ? Theme.brand.brand500 : Theme.background.tertiary
                        FocusRing { shown: button.visualFocus }
                    }
                }
            }
        }
    }

    Rectangle {
        id: panel
        width: 248
        height: parent.height
        color: Theme.background.secondary

        Column {
            id: choices
            x: 16
            y: 16
            width: parent.width - 32
            spacing: 12
            Choice { label: "Look"; values: ["automatic", "light", "dark"]; current: Theme.appearance; onPicked: value => Theme.appearance = value }
            Choice { label: "Text size"; values: [0.8, 1, 1.3, 1.6]; current: Theme.textScale; onPicked: value => Theme.textScale = value }
            Choice { label: "Width"; values: [320, 393, 700, 960]; current: view.width; onPicked: value => view.width = value }
        }
        ListView {
            anchors.fill: parent
            anchors.topMargin: choices.height + 32
            clip: true
            activeFocusOnTab: true
            model: root.pages
            currentIndex: root.index
            onCurrentIndexChanged: root.index = currentIndex
            delegate: PlainButton {
                id: row
                required property string modelData
                required property int index
                width: ListView.view.width
                leftPadding: 16
                topPadding: 6
                bottomPadding: 6
                text: modelData
                focusPolicy: Qt.ClickFocus
                onClicked: root.index = index
                contentItem: AppText { text: row.text; style: row.index === root.index ? "calloutEmphasized" : "callout" }
                background: Rectangle { color: row.index === root.index ? Theme.brand.brand100 : "transparent" }
            }
        }
    }
    Flickable {
        anchors.fill: parent
        anchors.leftMargin: panel.width
        contentWidth: Math.max(width, view.width)
        contentHeight: view.height
        clip: true
        ScrollBar.vertical: ScrollBar {}

        PageView {
            id: view
            x: Math.max(0, (parent.width - width) / 2)
            width: 393
            height: Math.max(implicitHeight, root.height)
            page: root.pages[root.index] ?? ""
        }
    }
}
