import QtQuick
import DesignSystem
import TovuKoviUIKit

// Asks, before an input that is hardly meant is taken: whoever confirms it again means it.
AppText {
    objectName: "doubt"
    visible: text
    style: "callout"
    color: Theme.semantic.status.critical
    wrapMode: Text.Wrap
    onTextChanged: text => {
        ScreenReader.say(text)
        SheetStack.renew()
    }
}
