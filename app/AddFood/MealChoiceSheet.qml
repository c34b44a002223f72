import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// Asks in which meal foods are logged. The usual one of the hour has the keyboard.
Sheet {
    id: root

    property int usualMeal: 0

    signal chosen(int mealType)

    function ask(meal) {
        usualMeal = meal
        open()
    }

    name: qsTrId("meal_choice_title")

    NavPage {
        title: root.name
        leading: CloseButton { }

        Column {
            width: parent.width
            topPadding: 4
            bottomPadding: 24
            spacing: 8

            Repeater {
                model: [
                    { text: qsTrId("meal.breakfast"), symbol: "Meal/breakfast-ico" },
                    { text: qsTrId("meal.lunch"), symbol: "Meal/lunch-ico" },
                    { text: qsTrId("meal.dinner"), symbol: "Meal/dinner-ico" },
                    { text: qsTrId("meal.snack"), symbol: "Meal/snack-ico" }
                ]
                PressScale {
                    id: choice
                    required property var modelData
                    required property int index
                    readonly property bool isUsual: index === root.usualMeal

                    x: 16
                    width: parent.width - 32
                    height: 60
                    text: modelData.text
                    focus: isUsual
                    onClicked: root.chosen(index)
                    Component.onCompleted: if (isUsual) forceActiveFocus(Qt.TabFocusReason)

                    background: RoundedBox {
                        radius: 16
                        color: choice.isUsual ? Theme.brand.brand500 : Theme.background.secondary
                    }
                    Row {
                        anchors.verticalCenter: parent.verticalCenter
                        x: 16
                        spacing: 12
                        AppIcon {
                            anchors.verticalCenter: parent.verticalCenter
                            name: choice.modelData.symbol
                            color: choice.isUsual ? Theme.text.contrast : Theme.text.secondary
                        }
                        AppText {
                            anchors.verticalCenter: parent.verticalCenter
                            text: choice.text
                            style: "headline"
                            color: choice.isUsual ? Theme.text.contrast : Theme.text.primary
                        }
                    }
                }
            }
        }
    }
}
