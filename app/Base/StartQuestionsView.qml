import QtQuick
import TovuKoviUIKit
import TovuRate
import Nomivo.Base
import Nomivo.Views

// The questions that come by themselves, over everything else.
Item {
    id: root

    readonly property StartQuestions questions: StartQuestions { }

    function ask() {
        if (questions.asksForNotifications)
            notifications.open()
    }
    Component.onCompleted: ask()
    Connections {
        target: root.questions
        function onAsksForNotificationsChanged() { root.ask() }
        function onHealthWasAnswered() { answers.coordinator.show("permissions") }
    }

    Turn {
        wanted: root.questions.hasNext
        onCame: root.questions.askNext()
    }
    PopupCard {
        id: notifications
        objectName: "notificationQuestion"
        title: qsTrId("notifications_permission_title")
        subtitle: visible ? qsTrId("notifications_permission_message").arg(tray.remindersArrive) : ""
        confirmButton: qsTrId("notifications_permission_yes")
        dismissButton: qsTrId("notifications_permission_no")
        onConfirmed: root.questions.answerNotifications(true)
        // Who closes it without an answer isn't reminded.
        onClosed: root.questions.answerNotifications(false)
        StayInTray { id: tray }
    }
    HealthQuestionSheet { }
    RouteSheet { id: answers }
    RateDefaultPrompt { presenter: root.questions.rating }
}
