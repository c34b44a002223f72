import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.WeeklyRecap

// A sheet about the recap: a soft green above, and one button at its end.
Item {
    id: root

    default property alias content: column.data

    implicitHeight: column.implicitHeight + button.implicitHeight + 24 + 56 + 20

    ShadedBox {
        width: parent.width
        height: 238
        radius: 24
        color: Theme.dark ? "#25401f" : "#d5ebb6"
        endColor: "transparent"
    }
    CloseButton { x: 16; y: 14 }
    ColumnLayout {
        id: column
        x: 16
        y: 56
        width: parent.width - 32
        spacing: 0
    }
    AppButton {
        id: button
        objectName: "gotIt"
        x: 16
        width: parent.width - 32
        anchors.bottom: parent.bottom
        anchors.bottomMargin: 20
        text: qsTrId("recap.explainer.gotIt")
        Component.onCompleted: forceActiveFocus(Qt.PopupFocusReason) // Return is enough
        onClicked: SheetStack.dismiss()
    }
}
