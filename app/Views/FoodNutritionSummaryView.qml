import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Energy and macronutrients of some foods on one line. What is too long for it gets smaller.
Item {
    id: root

    property foodNutritionSummary summary

    component Amount: Row {
        property string picture
        property string name
        property alias text: label.text
        property color tint

        spacing: 4
        Accessible.role: Accessible.StaticText
        Accessible.name: name + " " + text

        Picture {
            anchors.verticalCenter: parent.verticalCenter
            width: 16
            height: 16
            name: parent.picture
            tint: parent.tint
        }
        AppText { id: label; style: "calloutEmphasized"; Accessible.ignored: true }
    }

    implicitWidth: energy.width + 16 + macros.width
    implicitHeight: 20

    Item {
        width: Math.max(parent.width, parent.implicitWidth)
        height: parent.height
        transformOrigin: Item.Left
        scale: parent.width / Math.max(1, width)

        Amount {
            id: energy
            anchors.verticalCenter: parent.verticalCenter
            picture: "Common/fire-ico"
            name: qsTrId("pellixScore_calories")
            text: root.summary.calories
            tint: Theme.text.secondary
        }
        Row {
            id: macros
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            spacing: 12
            Amount {
                picture: "Settings/icons/poultry"
                name: qsTrId("Pellixscore.protein")
                text: root.summary.protein
                tint: Theme.semantic.protein
            }
            Amount {
                picture: "Settings/icons/gluten"
                name: qsTrId("Pellixscore.carbs")
                text: root.summary.carbs
                tint: Theme.semantic.carbs
            }
            Amount {
                picture: "Settings/icons/avocado"
                name: qsTrId("Pellixscore.fat")
                text: root.summary.fat
                tint: Theme.semantic.fat
            }
        }
    }
}
