import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A workout on the NavStack of a sheet: a new one of `activityType` for `day`, or the stored one of `workoutId` to look
// at.
NavPage {
    id: root

    property alias activityType: model.activityType
    property alias day: model.day
    property alias workoutId: model.workoutId

    function save() {
        if (model.saveWorkout())
            SheetStack.dismiss()
    }
    function leaveIfGone() {
        if (!model.exists && StackView.status === StackView.Active)
            StackView.view.back()
    }

    titleView: ActivityTitle { icon: model.figures.icon; name: model.figures.name }
    trailing: [
        CloseButton { visible: model.isNew },
        NavigationButton {
            objectName: "edit"
            visible: !model.isNew && model.isEditable
            symbol: "pencil"
            text: qsTrId("common.action.edit")
            onClicked: editSheet.open()
        }
    ]
    // While the page still comes in, so that no digit is lost.
    StackView.onActivating: if (model.isNew) form.begin()
    StackView.onActivated: leaveIfGone()

    EditActivityViewModel {
        id: model
        onExistsChanged: root.leaveIfGone()
    }
    EditActivityForm {
        id: form
        anchors.fill: parent
        viewModel: model
        onAccepted: root.save()

        AppButton {
            objectName: "add"
            width: parent.width
            visible: model.isNew
            text: qsTrId("common.action.add")
            Accessible.name: text + ", " + model.figures.name
            enabled: model.canSave
            onClicked: root.save()
        }
        DeleteActivityButton {
            width: parent.width
            visible: !model.isNew && model.isEditable
            viewModel: model
        }
    }
    Sheet {
        id: editSheet
        name: model.figures.name
        EditActivitySheet { workoutId: model.workoutId }
    }
}
