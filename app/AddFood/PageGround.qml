import QtQuick
import DesignSystem
import TovuKoviUIKit

// The colour of a page that reaches into the upper corners of its sheet. For the first item of the page's content.
RoundedBox {
    property NavPage page

    y: page.extendsBelowBar ? 0 : -page.barHeight
    width: parent.width
    height: parent.height - y
    radius: 24
    bottomLeftRadius: 0
    bottomRightRadius: 0
}
