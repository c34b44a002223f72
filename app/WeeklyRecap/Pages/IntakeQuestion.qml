import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// Asks whether everything was logged, and thanks for the answer.
Item {
    id: root

    required property RecapPage page
    readonly property recapChoices choices: page.store.choices

    Layout.fillWidth: true
    implicitHeight: choices.isAnswered ? thanks.implicitHeight : question.implicitHeight
    Behavior on implicitHeight { SpringMotion { response: 0.45; damping: 0.8 } }

    Arrival {
        id: question
        width: parent.width
        visible: !root.choices.isAnswered
        page: root.page
        after: 900
        rise: 16

        RoundedBox {
            Layout.fillWidth: true
            implicitHeight: asking.implicitHeight + 32
            radius: 22
            color: Theme.background.secondary
            shadowColor: Theme.surface.shadow
            shadowBlur: 8
            shadowY: 4
            ColumnLayout {
                id: asking
                anchors { fill: parent; margins: 16 }
                spacing: 8
                RecapText {
                    text: qsTrId("recap.calories.lowIntake")
                    size: 13.5
                    color: Theme.text.tertiary
                    horizontalAlignment: Text.AlignLeft
                }
                RecapText {
                    text: qsTrId("recap.calories.question")
                    face: "semiBold"
                    size: 16
                    horizontalAlignment: Text.AlignLeft
                }
                AnswerButton {
                    objectName: "mealsMissing"
                    text: qsTrId("recap.calories.missing")
                    onClicked: root.page.store.answerIntake(false)
                }
                AnswerButton {
                    objectName: "ateEverything"
                    text: qsTrId("recap.calories.everything")
                    onClicked: root.page.store.answerIntake(true)
                }
            }
        }
    }
    RoundedBox {
        id: thanks
        width: parent.width
        implicitHeight: answer.implicitHeight + 32
        radius: 20
        color: Theme.brand.brand100
        opacity: root.choices.isAnswered ? 1 : 0
        visible: opacity > 0
        Behavior on opacity { EaseMotion { time: 250 } }
        ColumnLayout {
            id: answer
            anchors { fill: parent; margins: 16 }
            spacing: 4
            RecapText {
                text: root.choices.ateEverything ? qsTrId("recap.calories.thanks") : qsTrId("recap.calories.noWorries")
                face: "semiBold"
                size: 14
                horizontalAlignment: Text.AlignLeft
            }
            RecapText {
                text: root.choices.ateEverything ? qsTrId("recap.calories.thanks.body")
                                                 : qsTrId("recap.calories.noWorries.body")
                size: 14.5
                color: Theme.text.secondary
                horizontalAlignment: Text.AlignLeft
            }
        }
    }

    component AnswerButton: PlainButton {
        id: button
        Layout.fillWidth: true
        implicitHeight: 44
        leftPadding: 14
        contentItem: RecapText {
            text: button.text
            face: "semiBold"
            horizontalAlignment: Text.AlignLeft
            verticalAlignment: Text.AlignVCenter
        }
        background: RoundedBox {
            radius: 14
            color: button.down || button.hovered ? Qt.tint(Theme.background.secondary, Theme.surface.hover)
                                                 : Theme.background.secondary
            borderWidth: 1.5
            borderColor: Theme.border.gray40
            FocusRing { shown: button.visualFocus; radius: 16 }
        }
    }
}
