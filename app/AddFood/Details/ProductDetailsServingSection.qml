import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.AddFood

// How much of a food: a field that opens the quantity editor, and a button each for less and more.
ProductDetailsSection {
    id: root

    property string fieldText
    property string spokenAmount
    property bool canDecrement: true

    signal fieldClicked()
    signal decrement()
    signal increment()

    title: qsTrId("Serving")

    component Step: StepButton {
        anchors.verticalCenter: parent.verticalCenter
        diameter: 40
        symbolSize: 20
        color: Theme.text.secondary
        fill: Theme.solid.label5
        autoRepeat: true
        autoRepeatDelay: 500
        KeyboardHints.leavesReturn: true // to the page's main button
        spoken: root.spokenAmount
    }

    Row {
        width: parent.width
        spacing: 12

        AbstractButton {
            id: field
            objectName: "quantity"
            width: parent.width - 2 * 52
            height: 48
            text: root.fieldText
            focusPolicy: Qt.StrongFocus
            opacity: down ? 0.6 : 1
            Accessible.name: qsTrId("quantity_title")
            Accessible.description: root.spokenAmount
            onClicked: root.fieldClicked()

            contentItem: Item {
                AppText {
                    anchors {
                        left: parent.left
                        leftMargin: 16
                        right: arrow.left
                        rightMargin: 8
                        verticalCenter: parent.verticalCenter
                    }
                    text: field.text
                    style: "bodyEmphasized"
                    elide: Text.ElideRight
                }
                AppIcon {
                    id: arrow
                    anchors { right: parent.right; rightMargin: 12; verticalCenter: parent.verticalCenter }
                    name: "chevron.down"
                    size: 20
                    color: Theme.text.quaternary
                }
            }
            background: Rectangle {
                radius: 12
                color: Theme.solid.label5
                FocusRing { shown: field.visualFocus }
            }
        }
        Step {
            objectName: "less"
            symbol: "minus"
            text: qsTrId("quantity_less")
            isAtEnd: !root.canDecrement
            onStepped: root.decrement()
        }
        Step {
            objectName: "more"
            symbol: "plus"
            text: qsTrId("quantity_more")
            onStepped: root.increment()
        }
    }
}
