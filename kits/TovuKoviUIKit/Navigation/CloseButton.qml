import DesignSystem
import TovuKoviUIKit

// Closes the sheet around it.
IconButton {
    // For where something may be lost: whoever keeps the sheet open is asked first.
    property bool asks: false

    objectName: "close"
    symbol: "xmark"
    text: qsTrId("common_action_close")
    onClicked: asks ? SheetStack.leave() : SheetStack.dismiss()
}
