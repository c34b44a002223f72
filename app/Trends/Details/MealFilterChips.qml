import QtQuick
import QtQuick.Templates as T
import DesignSystem
import Nomivo.Trends

// Narrows the page to one meal of each day.
Flickable {
    id: root

    required property NutritionDetailViewModel nutrition

    implicitHeight: row.height
    contentWidth: row.width
    flickableDirection: Flickable.HorizontalFlick
    boundsBehavior: Flickable.StopAtBounds

    Row {
        id: row
        spacing: 6
        Repeater {
            model: root.nutrition.filters
            T.RadioButton {
                id: chip
                required property int index
                required property string modelData
                readonly property bool isChosen: root.nutrition.mealFilter === index - 1

                objectName: "mealFilter"
                text: modelData
                focusPolicy: Qt.StrongFocus
                Accessible.name: text
                implicitWidth: label.implicitWidth + 20
                implicitHeight: 32
                Spoken.checked: isChosen
                onClicked: root.nutrition.mealFilter = index - 1
                contentItem: Item {
                    AppText {
                        id: label
                        anchors.centerIn: parent
                        text: chip.text
                        style: "calloutEmphasized"
                        color: chip.isChosen ? Theme.text.contrast : Theme.text.primary
                    }
                }
                background: Rectangle {
                    radius: height / 2
                    color: chip.isChosen ? Theme.text.primary : Theme.background.primary
                    FocusRing { shown: chip.visualFocus }
                }
            }
        }
    }
}
