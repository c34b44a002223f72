import QtQuick
import DesignSystem
import TovuKoviUIKit

// A stored workout to be changed: the content of a sheet.
NavPage {
    id: root

    property alias workoutId: model.workoutId

    function save() {
        if (model.saveWorkout())
            SheetStack.dismiss()
    }

    titleView: ActivityTitle { icon: model.figures.icon; name: model.figures.name }
    leading: CloseButton { }
    Component.onCompleted: form.begin()

    EditActivityForm {
        id: form
        width: parent.width
        height: parent.height
        viewModel: model
        onAccepted: root.save()

        AppButton {
            objectName: "save"
            width: parent.width
            text: qsTrId("common.action.save")
            enabled: model.canSave
            onClicked: root.save()
        }
        DeleteActivityButton {
            width: parent.width
            viewModel: model
        }
    }
    EditActivityViewModel {
        id: model
        editingMode: true
        onExistsChanged: if (!exists) root.SheetStack.dismiss()
    }
}
