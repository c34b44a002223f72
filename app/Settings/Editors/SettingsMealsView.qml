import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// Stores when the meals are and which reminders somebody wants, then sees to it that those arrive.
SettingsSheet {
    id: root

    readonly property NotificationSwitch notifications: NotificationSwitch { }
    readonly property ReminderChoices reminders: ReminderChoices { }

    title: qsTrId("settings_select_meals")

    MealsInputView {
        id: editor
        anchors.fill: parent
        presentation: ProfileInput.Sheet
        times: SettingsEditors.mealTimes()
        notice: root.notifications.isOn ? null : banner
        onValidated: times => {
            const isStored = SettingsEditors.setMealTimes(times) && root.reminders.save()
            if (isStored && root.reminders.hasAny(times)) {
                if (root.notifications.isDenied)
                    return denied.open()
                root.notifications.ask()
            }
            root.finish(isStored)
        }

        AppText {
            Layout.fillWidth: true
            Layout.topMargin: 8
            text: qsTrId("settings_reminders")
            style: "title4"
            Accessible.role: Accessible.Heading
        }
        Column {
            Layout.fillWidth: true
            spacing: 12
            Repeater {
                model: root.reminders.count
                OnboardingChoiceCard {
                    id: card
                    required property int index
                    readonly property mealTimeChoice reminder: root.reminders.reminders[index]
                    objectName: "reminder" + index
                    width: parent.width
                    item: reminder.item
                    isSelected: reminder.isChosen
                    detail: reminder.isChosen && reminder.hasTime ? reminder.timeText : ""
                    onClicked: root.reminders.toggle(index)
                    onDetailClicked: editor.askForTime(reminder.item.title, reminder.minutes, minutes => root.reminders.setTime(index, minutes))
                    Keys.onUpPressed: editor.move(card, -1)
                    Keys.onDownPressed: editor.move(card, 1)
                }
            }
        }
        Spacer { }
    }
    Component {
        id: banner
        NotificationsDisabledBanner { objectName: "notificationsOff"; onClicked: root.notifications.isOn = true }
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
