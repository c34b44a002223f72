import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit

// A text whose link counts as the button, and a tip.
Item {
    implicitHeight: 740

    BubblePopupView { x: 24; y: 24; text: "A click sends this tip away." }
    PopupView {
        id: popup
        type: PopupView.WebView
        title: "What is new"
        html: "Meals can be described in <b>your own words</b>. <a href='done'>Got it</a>"
        trigger: "done"
    }
    Component.onCompleted: popup.open()
}
