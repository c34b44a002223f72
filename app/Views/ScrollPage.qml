import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A page that scrolls, also by keyboard, and brings whatever the keyboard reaches into view.
Flickable {
    id: root

    function scrollTo(y) {
        glide.to = Math.max(originY - topMargin, Math.min(y, originY + contentHeight + bottomMargin - height))
        glide.restart()
    }

    contentWidth: width
    flickableDirection: Flickable.VerticalFlick
    boundsBehavior: Flickable.DragOverBounds
    ScrollIndicator.vertical: ScrollIndicator { }
    onMovementStarted: glide.stop()

    Keys.onUpPressed: scrollTo(contentY - 80)
    Keys.onDownPressed: scrollTo(contentY + 80)
    Keys.onPressed: event => {
        const page = height - topMargin - bottomMargin - 40
        event.accepted = event.key === Qt.Key_PageDown || event.key === Qt.Key_PageUp
        if (event.accepted)
            scrollTo(contentY + (event.key === Qt.Key_PageDown ? page : -page))
    }

    NumberAnimation {
        id: glide
        target: root
        property: "contentY"
        duration: Motion.reduced ? 0 : 200
        easing.type: Easing.OutCubic
    }
    FocusScroll { flickable: root }
}
