import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A sheet that asks for the name of a favourite meal, and stays until that is stored. Whatever else closes it ends in
// cancelled().
Sheet {
    id: root

    property string initialName
    property string confirmTitle: qsTrId("favorite_meal_popup_button_add")

    // Stores the name, and answers whether it did.
    required property var store

    signal cancelled()

    property bool isConfirmed: false

    name: qsTrId("favorite_meal_popup_subtitle")
    isDismissable: false
    onAboutToOpen: isConfirmed = false
    onClosed: if (!isConfirmed) cancelled()

    NavPage {
        id: page

        function confirm() {
            const name = field.text.trim()
            if (!name || root.isConfirmed)
                return
            root.isConfirmed = root.store(name)
            if (root.isConfirmed)
                root.close()
        }

        title: root.name
        leading: CloseButton { }

        Column {
            x: 16
            width: parent.width - 32
            topPadding: 16
            bottomPadding: 24 + keyboard.height
            spacing: 16

            TextField {
                id: field
                objectName: "mealName"
                width: parent.width
                leftPadding: 16
                rightPadding: 16
                topPadding: 14
                bottomPadding: 14
                text: root.initialName
                placeholderText: qsTrId("favorite_meal_edit_title_placeholder")
                placeholderTextColor: Theme.solid.neutral600
                font: Typography.face("semiBold", 25 + Theme.textGrowth)
                color: Theme.text.primary
                selectionColor: Theme.brand.brand500
                selectedTextColor: Theme.text.contrast
                selectByMouse: true
                maximumLength: 100
                inputMethodHints: Qt.ImhNoPredictiveText
                EnterKey.type: Qt.EnterKeyDone
                KeyboardHints.staysInEditing: true // the sheet stays, too, when somebody clicks beside it
                Accessible.name: placeholderText
                background: RoundedBox { radius: 13; color: Theme.surface.neutral300 }
                TextMenu { }
                onAccepted: page.confirm()
                Component.onCompleted: {
                    forceActiveFocus(Qt.PopupFocusReason)
                    selectAll()
                }
            }
            AppButton {
                objectName: "confirmName"
                width: parent.width
                text: root.confirmTitle
                enabled: field.text.trim()
                onClicked: page.confirm()
            }
            KeyboardSpace { id: keyboard; visible: false }
        }
    }
}
