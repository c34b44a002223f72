import QtQuick
import DesignSystem
import TovuKoviUIKit

// The usual menu of a text field, with a right click: TextField { TextMenu { } }
MouseArea {
    id: root

    readonly property Item field: parent
    property int from: 0
    property int to: 0

    function act(action) {
        field.forceActiveFocus(Qt.PopupFocusReason)
        field.select(from, to)
        field[action]()
    }

    anchors.fill: parent
    acceptedButtons: Qt.RightButton
    cursorShape: Qt.IBeamCursor
    onPressed: mouse => {
        from = field.selectionStart
        to = field.selectionEnd
        field.forceActiveFocus(Qt.MouseFocusReason)
        field.select(from, to)
        place.x = mouse.x
        place.y = mouse.y
        menu.openAt(place)
        menu.menu.opener = field
    }

    Item { id: place; width: 1; height: 1 }
    LazyMenu {
        id: menu
        AppMenu {
            AppMenuItem { text: qsTrId("text_menu_cut"); enabled: root.from < root.to; onTriggered: root.act("cut") }
            AppMenuItem { text: qsTrId("text_menu_copy"); enabled: root.from < root.to; onTriggered: root.act("copy") }
            AppMenuItem { text: qsTrId("text_menu_paste"); enabled: root.field.canPaste; onTriggered: root.act("paste") }
            AppMenuItem { text: qsTrId("text_menu_select_all"); enabled: root.field.length > 0; onTriggered: root.act("selectAll") }
        }
    }
}
