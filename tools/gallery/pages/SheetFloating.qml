import QtQuick
import DesignSystem
import TovuKoviUIKit

// A card just above the lower edge.
Item {
    implicitHeight: 740

    AppButton { width: parent.width; text: "Water"; onClicked: sheet.open() }
    Sheet {
        id: sheet

        kind: Sheet.Floating
        sheetHeight: 150
        name: "Water"
        Column {
            padding: 24
            spacing: 16
            AppText { text: "How much water?"; style: "title3" }
            AppButton { width: parent.width - 48; text: "Add a glass"; variant: "primaryBlue"; symbol: "drop.fill"; onClicked: sheet.close() }
        }
    }
    Component.onCompleted: sheet.open()
}
