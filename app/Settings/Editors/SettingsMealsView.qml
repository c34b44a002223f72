import QtQuick
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// Stores when the meals are, then sees to it that their reminders arrive.
SettingsSheet {
    id: root

    readonly property NotificationSwitch notifications: NotificationSwitch { }

    title: qsTrId("settings_select_meals")

    MealsInputView {
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        times: SettingsEditors.mealTimes()
        onValidated: times => {
            const isStored = SettingsEditors.setMealTimes(times)
            if (isStored && SettingsEditors.hasReminders()) {
                if (root.notifications.isDenied)
                    return denied.open()
                root.notifications.ask()
            }
            root.finish(isStored)
        }
    }
    PopupCard {
        id: denied
        title: qsTrId("settings.notifications.disabled.title")
        subtitle: qsTrId("settings_notifications_denied_message")
        confirmButton: qsTrId("settings_notifications_turn_on")
        dismissButton: qsTrId("settings_notifications_not_now")
        onConfirmed: root.notifications.isOn = true
        onClosed: root.finish(true)
    }
}
