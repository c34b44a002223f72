import QtQuick
import DesignSystem
import Nomivo.Views

// Energy and macronutrients of some foods on one line. What is too long for it gets smaller.
Item {
    id: root

    property foodNutritionSummary summary

    component Amount: Row {
        property alias name: word.text
        property alias text: label.text

        spacing: 4
        Spoken.text: name + " " + text

        AppText { id: word; style: "callout"; color: Theme.text.secondary }
        AppText { id: label; style: "calloutEmphasized" }
    }

    implicitWidth: energy.width + 16 + macros.width
    implicitHeight: 20

    Item {
        width: Math.max(parent.width, parent.implicitWidth)
        height: parent.height
        transformOrigin: Item.Left
        scale: parent.width / Math.max(1, width)

        AppText {
            id: energy
            anchors.verticalCenter: parent.verticalCenter
            text: root.summary.calories
            style: "calloutEmphasized"
        }
        Row {
            id: macros
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            spacing: 12
            Amount { name: qsTrId("Pellixscore.protein"); text: root.summary.protein }
            Amount { name: qsTrId("Pellixscore.carbs"); text: root.summary.carbs }
            Amount { name: qsTrId("Pellixscore.fat"); text: root.summary.fat }
        }
    }
}
