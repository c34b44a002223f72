import QtQuick
import DesignSystem
import Nomivo.Onboarding
import Nomivo.Views

// Turns the chosen reminders on, or leaves them for another day.
Column {
    id: root

    required property OnboardingCoordinatorViewModel coordinator
    required property var selection
    property alias turnOn: turnOn

    spacing: 4

    AppText {
        width: parent.width
        bottomPadding: 8
        text: tray.remindersArrive
        style: "callout"
        color: Theme.text.secondary
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
        StayInTray { id: tray }
    }
    ContinueButton {
        id: turnOn
        text: qsTrId("onboarding.reminders.turnOn")
        enabled: root.selection.length > 0
        onClicked: root.coordinator.turnOnReminders(root.selection)
    }
    LaterButton {
        text: qsTrId("onboarding.reminders.setUpLater")
        onClicked: root.coordinator.setUpRemindersLater(root.selection)
    }
}
