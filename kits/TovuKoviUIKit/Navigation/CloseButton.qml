import DesignSystem
import TovuKoviUIKit

// Closes the sheet around it.
IconButton {
    symbol: "xmark"
    text: qsTrId("common_action_close")
    onClicked: SheetStack.dismiss()
}
