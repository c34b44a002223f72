import QtQuick
import DesignSystem
import TovuKoviUIKit

// A card in the middle of the window, with the round close button.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Widgets"; onClicked: sheet.open() }
    Sheet {
        id: sheet

        kind: Sheet.CenterFloating
        sheetHeight: 320
        showCloseButton: true
        name: "Widgets"
        Item {
            Column {
                anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 24 }
                spacing: 12
                AppText { width: parent.width; text: "Your day on the desktop"; style: "title2"; wrapMode: Text.Wrap }
                AppText { width: parent.width; text: "Steps, water and calories, always in view."; color: Theme.text.secondary; wrapMode: Text.Wrap }
                AppButton { width: parent.width; text: "Show widgets"; onClicked: sheet.close() }
            }
        }
    }
    Component.onCompleted: sheet.open()
}
