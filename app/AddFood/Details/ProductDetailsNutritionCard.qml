import QtQuick
import DesignSystem
import Nomivo.AddFood

// The nutrients of an amount of food, in groups.
Item {
    id: root

    // Rows of a NutritionRow each
    required property var rows

    implicitHeight: list.height + 32

    CardSurface {
        anchors.fill: parent
        color: Theme.background.elevatedSecondary
        shadowBlur: 8
        shadowY: 0
    }
    Column {
        id: list
        x: 16
        y: 16
        width: parent.width - 32

        Repeater {
            model: root.rows
            Item {
                id: row

                required property int index
                required property nutritionRow modelData

                width: list.width
                height: Math.max(modelData.isHeader ? 40 : 44, name.height + 12)
                Spoken.text: modelData.name + " " + modelData.value

                Rectangle {
                    width: parent.width
                    height: row.modelData.beginsSection ? 2 : 1
                    visible: row.index > 0
                    color: row.modelData.beginsSection ? Theme.border.gray40 : Theme.solid.label5
                }
                AppText {
                    id: name
                    x: row.modelData.isSubRow ? 16 : 0
                    anchors.verticalCenter: parent.verticalCenter
                    width: value.x - x - 16
                    text: row.modelData.name
                    style: row.modelData.isHeader ? "title3Emphasized"
                           : row.modelData.isSubRow ? "callout" : "calloutEmphasized"
                    color: row.modelData.isSubRow ? Theme.text.secondary : Theme.text.primary
                    wrapMode: Text.Wrap
                }
                AppText {
                    id: value
                    anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                    text: row.modelData.value
                    style: row.modelData.isHeader ? "title3Emphasized" : "callout"
                    color: name.color
                }
            }
        }
    }
}
