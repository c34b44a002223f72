import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// What a whole week's recap would show, with made-up figures.
ColumnLayout {
    id: root

    required property RecapPage page
    readonly property var examples: RecapFigures.examples(page.store.context)

    Layout.fillWidth: true
    Layout.fillHeight: true
    spacing: 0

    RecapText { Layout.topMargin: 30; text: qsTrId("recap.preview.title"); size: 16; color: Theme.text.tertiary }
    GridLayout {
        Layout.margins: 20
        columns: 2
        columnSpacing: 10
        rowSpacing: 10
        Example {
            title: qsTrId("recap.preview.calories")
            value: root.examples[0]
            after: 150
            Bars { color: Theme.semantic.goal; heights: [0.6, 0.72, 0.66, 0.8, 0.58, 0.7, 0.64] }
        }
        Example {
            title: qsTrId("Pellixscore.protein")
            value: root.examples[1]
            after: 250
            Bars { color: Theme.semantic.protein; heights: [0.4, 0.7, 0.5, 0.65, 0.55, 0.6, 0.45] }
        }
        Example {
            title: qsTrId("recap.preview.weight")
            value: root.examples[2]
            after: 350
            Item {
                id: weighIns
                Layout.fillWidth: true
                implicitHeight: 34
                Repeater {
                    model: [1, 0.94, 0.97, 0.7, 0.52, 0.3, 0.12]
                    Rectangle {
                        required property int index
                        required property real modelData
                        x: (weighIns.width - width) / 6 * index
                        y: (weighIns.height - height) * (1 - modelData)
                        width: 7
                        height: 7
                        radius: 3.5
                        color: Theme.semantic.goal
                    }
                }
            }
        }
        Example {
            title: qsTrId("recap.preview.kovi")
            after: 450
            Item {
                Layout.fillWidth: true
                Layout.fillHeight: true
                RecapText {
                    id: secret
                    width: parent.width
                    text: qsTrId("recap.preview.locked")
                    size: 12
                    visible: false
                }
                Blurred { anchors.fill: secret; picture: secret; radius: 18 }
                Column {
                    visible: !GraphicsCard.draws
                    width: parent.width
                    topPadding: 6
                    spacing: 9
                    Repeater {
                        model: [1, 0.92, 0.6]
                        Rectangle {
                            required property real modelData
                            width: parent.width * modelData
                            height: 7
                            radius: 3.5
                            color: Theme.solid.label5
                        }
                    }
                }
                AppIcon { anchors.centerIn: parent; name: "lock.fill"; size: 24; color: Theme.brand.brand500 }
            }
        }
    }
    Spacer { }
    RecapText { Layout.leftMargin: 30; Layout.rightMargin: 30; text: qsTrId("recap.preview.unlock"); face: "bold"; size: 20 }
    RecapText {
        Layout.topMargin: 6
        Layout.bottomMargin: 18
        Layout.leftMargin: 30
        Layout.rightMargin: 30
        text: qsTrId("recap.preview.detail")
        size: 14
        color: Theme.text.tertiary
    }

    component Bars: Row {
        id: bars
        property color color
        property var heights
        Layout.fillWidth: true
        height: 34
        spacing: 4
        Repeater {
            model: bars.heights
            Rectangle {
                required property real modelData
                anchors.bottom: parent.bottom
                width: (bars.width + 4) / 7 - 4
                height: 34 * modelData
                radius: 3
                color: bars.color
            }
        }
    }
    component Example: Arrival {
        id: example
        property string title
        property string value
        default property alias drawing: column.data
        Layout.preferredWidth: 1
        page: root.page
        damping: 0.75
        rise: 14
        from: 0.95
        CardSurface {
            parent: example
            width: example.width
            height: 118
            ColumnLayout {
                id: column
                anchors { fill: parent; margins: 10 }
                spacing: 4
                RowLayout {
                    RecapText { text: example.title; size: 12; color: Theme.text.tertiary; horizontalAlignment: Text.AlignLeft }
                    Rectangle {
                        implicitWidth: label.implicitWidth + 10
                        implicitHeight: 15
                        radius: 7.5
                        color: Theme.solid.label5
                        Text {
                            id: label
                            anchors.centerIn: parent
                            text: qsTrId("recap.preview.example")
                            Spoken.text: text
                            textFormat: Text.PlainText
                            font: Typography.face("semiBold", 8.5)
                            color: Theme.text.quaternary
                        }
                    }
                }
                RecapText { text: example.value; face: "bold"; size: 18; horizontalAlignment: Text.AlignLeft }
            }
        }
        implicitHeight: 118
    }
}
