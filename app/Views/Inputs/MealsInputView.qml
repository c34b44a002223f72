import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Asks which meals somebody has, and when.
ProfileInput {
    id: root

    // A MealTimes
    property alias times: choices.times
    // What somebody has to know first
    property Component notice

    signal validated(var times)

    // Asks for another time, in minutes from midnight, and hands it to `taken`.
    function askForTime(title, minutes, taken) { picker.item = { title: title, minutes: minutes, taken: taken } }
    // To the next card, as in any list.
    function move(card, by) {
        const cards = Array.from(card.parent.children).filter(other => other.visible && other.isSelected !== undefined)
        cards[cards.indexOf(card) + by]?.forceActiveFocus(Qt.TabFocusReason)
    }

    title: qsTrId("onboarding.meals.title")
    buttonEnabled: isSheet || !choices.isEmpty
    bottomMargin: 24
    isUnanswered: choices.isEmpty
    onConfirmed: validated(choices.times)

    MealTimeChoices { id: choices }
    Loader { Layout.fillWidth: true; visible: active; active: root.notice; sourceComponent: root.notice }
    Column {
        Layout.fillWidth: true
        spacing: 12
        Repeater {
            model: choices.count
            OnboardingChoiceCard {
                id: card
                required property int index
                readonly property mealTimeChoice meal: choices.meals[index]
                objectName: "meal" + index
                width: parent.width
                item: meal.item
                isSelected: meal.isChosen
                detail: meal.isChosen && meal.hasTime ? meal.timeText : ""
                focus: index === 0
                onClicked: choices.toggle(meal.mealType)
                onDetailClicked: root.askForTime(meal.item.title, meal.minutes, minutes => choices.setTime(meal.mealType, minutes))
                Keys.onUpPressed: root.move(card, -1)
                Keys.onDownPressed: root.move(card, 1)
            }
        }
    }
    Spacer { visible: !root.isSheet }

    Sheet {
        id: picker
        name: qsTrId("onboarding.meals.title")
        onDismissed: item = undefined

        Column {
            id: content
            readonly property var meal: picker.presentedItem

            function confirm() {
                meal.taken(time.minutes)
                picker.close()
            }

            width: parent ? parent.width : 0
            topPadding: 24
            bottomPadding: 24
            spacing: 24
            Keys.onReturnPressed: confirm()
            Keys.onEnterPressed: confirm()

            AppText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: content.meal?.title ?? ""
                style: "headlineEmphasized"
            }
            TimePicker {
                id: time
                objectName: "time"
                anchors.horizontalCenter: parent.horizontalCenter
                focus: true
                Component.onCompleted: minutes = content.meal.minutes
            }
            ContinueButton {
                objectName: "confirmTime"
                width: parent.width - 32
                text: qsTrId("onboarding.meals.confirm")
                onClicked: content.confirm()
            }
        }
    }
}
