import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// What the user took into this week from the recap, to be ticked off.
RoundedBox {
    id: root

    required property RecapStore store

    objectName: "focusCard"
    implicitHeight: column.implicitHeight + 32
    radius: 16
    color: Theme.background.secondary
    borderWidth: 1.5
    borderColor: Qt.alpha(Theme.brand.brand500, 0.5)

    ColumnLayout {
        id: column
        anchors { fill: parent; margins: 16 }
        spacing: 8
        RowLayout {
            RecapText {
                text: qsTrId("recap.focusCard.title")
                face: "semiBold"
                size: 16
                horizontalAlignment: Text.AlignLeft
                Accessible.role: Accessible.Heading
            }
            Text {
                objectName: "focusCount"
                text: qsTrId("recap.focusCard.count").arg(root.store.focusDoneCount).arg(root.store.focus.length)
                Spoken.text: text
                textFormat: Text.PlainText
                font: Typography.face("medium", 13 + Theme.textGrowth)
                color: Theme.text.tertiary
            }
        }
        Repeater {
            model: root.store.focus.length
            RowLayout {
                id: row
                required property int index
                readonly property focusRow item: root.store.focus[index]
                spacing: 8
                PlainButton {
                    id: tick
                    objectName: "focusDone"
                    Layout.fillWidth: true
                    text: row.item.title
                    verticalPadding: 6
                    checkable: true
                    Spoken.checked: row.item.isDone
                    onClicked: root.store.toggleDone(row.index)
                    contentItem: RowLayout {
                        spacing: 10
                        CheckCircle { on: row.item.isDone }
                        RecapText {
                            text: row.item.title
                            size: 15
                            font.strikeout: row.item.isDone
                            color: row.item.isDone ? Theme.text.tertiary : Theme.text.primary
                            horizontalAlignment: Text.AlignLeft
                        }
                    }
                    FocusRing { shown: tick.visualFocus; radius: 10 }
                }
                IconButton {
                    objectName: "focusReminder"
                    diameter: 32
                    symbolSize: 18
                    symbol: row.item.hasReminder ? "bell.fill" : "bell"
                    color: row.item.hasReminder ? Theme.brand.brand500 : Theme.text.tertiary
                    fill: row.item.hasReminder ? Theme.brand.brand100 : Theme.surface.neutral100
                    enabled: !row.item.isDone
                    visible: row.item.canRemind
                    text: qsTrId("recap.focusCard.remind")
                    checkable: true
                    Spoken.checked: row.item.hasReminder
                    onClicked: root.store.toggleReminder(row.index)
                }
            }
        }
    }
}
