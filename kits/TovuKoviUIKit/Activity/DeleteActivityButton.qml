import QtQuick
import DesignSystem
import TovuKoviUIKit

// Asks, then deletes the workout.
PopupButton {
    id: root

    required property EditActivityViewModel viewModel

    objectName: "deleteActivity"
    text: qsTrId("activity.delete.button")
    fill: Theme.solid.label5
    ink: Theme.semantic.status.critical
    onClicked: question.open()

    PopupCard {
        id: question
        title: qsTrId("activity.delete.title")
        subtitle: qsTrId("activity.delete.content")
        confirmButton: qsTrId("activity.delete.confirm")
        dismissButton: qsTrId("common.cancel")
        destructive: true
        onConfirmed: root.viewModel.deleteWorkout()
    }
}
