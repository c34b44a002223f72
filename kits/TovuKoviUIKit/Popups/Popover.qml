import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A small surface beside the button that opened it, for content that is no menu.
Popup {
    id: root

    property string name

    function openAt(item: Item) {
        parent = item
        const place = MenuPlacement.place(item, Qt.size(implicitWidth, implicitHeight))
        x = place.x
        y = place.y
        open()
    }

    margins: 8
    padding: 12
    modal: true
    dim: false
    focus: true
    background: MenuSurface { }
    Spoken.name: root.name
    enter: Transition {
        NumberAnimation { property: "scale"; from: 0.9; to: 1; duration: Motion.reduced ? 0 : 160; easing.type: Easing.OutCubic }
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Motion.reduced ? 0 : 120 }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 120 }
    }
}
