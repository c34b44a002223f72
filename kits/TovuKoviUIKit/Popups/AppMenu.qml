import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import TovuKoviUIKit

// A menu of AppMenuItem rows. Another AppMenu inside is a submenu. Open it with openAt(button).
Menu {
    id: root

    // Shown beside the title in the menu that this one is part of.
    property string symbol

    // A single entry leaves nothing to choose: it is taken instead of shown.
    property bool takesOnlyEntry: false

    // The button that opened it.
    property Item opener: null
    property bool byKeyboard: false

    // Opens below the button, or above it where there is more room.
    function openAt(button: Item) {
        if (takesOnlyEntry && count === 1) {
            itemAt(0).triggered()
            return
        }
        opener = button
        // Who came by keyboard goes on by keyboard.
        byKeyboard = button.visualFocus === true
        // Submenus stand beside the menu where there is room, else in its place.
        cascade = button.WindowPosture.wide
        for (let i = 0; i < count; ++i) {
            if (itemAt(i).subMenu)
                itemAt(i).subMenu.modal = !cascade
        }
        const place = MenuPlacement.place(button, Qt.size(implicitWidth, wholeHeight))
        popup(button, place.x, place.y)
        currentIndex = byKeyboard ? 0 : -1
    }
    function choose(index: int) {
        itemAt(index).forceActiveFocus(Qt.TabFocusReason)
        currentIndex = index
    }
    function follow() {
        if (!visible || !opener)
            return
        const place = MenuPlacement.place(opener, Qt.size(implicitWidth, wholeHeight))
        x = place.x
        y = place.y
    }
    function handBack() {
        for (let i = 0; i < count; ++i) {
            const submenu = itemAt(i).subMenu
            if (submenu && submenu.visible) {
                // In a narrow window it took this one's place.
                submenu.opener = opener
                submenu.byKeyboard = byKeyboard
                return
            }
        }
        // Not when the choice has opened something else.
        if (opener && MenuPlacement.hasNoFocusElsewhere(opener)) {
            opener.forceActiveFocus(Qt.PopupFocusReason)
            if (byKeyboard)
                opener.focusReason = Qt.TabFocusReason // also when it had the focus already
        }
    }
    onAboutToHide: handing.start()
    readonly property Later handing: Later { onTriggered: root.handBack() }
    readonly property Later following: Later { onTriggered: root.follow() }
    readonly property Connections resizing: Connections {
        target: root.visible ? root.T.Overlay.overlay : null
        function onWidthChanged() { root.following.start() }
        function onHeightChanged() { root.following.start() }
    }

    // Also before it has ever been open, when its list knows of no rows.
    readonly property real wholeHeight: {
        let height = topPadding + bottomPadding
        for (let i = 0; i < count; ++i)
            height += itemAt(i).implicitHeight
        return height
    }

    margins: 8
    padding: 6
    overlap: 0
    modal: true
    dim: false
    implicitWidth: {
        let widest = 200
        for (let i = 0; i < count; ++i)
            widest = Math.max(widest, itemAt(i).implicitWidth)
        return Math.min(344, widest) + leftPadding + rightPadding
    }
    delegate: AppMenuItem { }
    contentItem: ListView {
        implicitHeight: contentHeight
        model: root.contentModel
        interactive: contentHeight > height + 1
        clip: interactive
        currentIndex: root.currentIndex
        focus: true
        keyNavigationEnabled: false // the menu knows which rows can be chosen
        // Before the first row comes the last one.
        Keys.onUpPressed: event => {
            event.accepted = root.currentIndex <= 0
            if (event.accepted)
                root.choose(root.count - 1)
        }
        Keys.onPressed: event => {
            // A menu opened by pointer has no row chosen yet: Return comes to the first one, as an arrow does.
            const isFirst = event.key === Qt.Key_Home
                            || root.currentIndex < 0 && [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key)
            event.accepted = isFirst || event.key === Qt.Key_End
            if (event.accepted)
                root.choose(isFirst ? 0 : root.count - 1)
        }
        ScrollBar.vertical: PageScrollBar { }
    }
    background: MenuSurface { }
    enter: Transition {
        NumberAnimation { property: "scale"; from: 0.9; to: 1; duration: Motion.reduced ? 0 : 160; easing.type: Easing.OutCubic }
        NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Motion.reduced ? 0 : 120 }
    }
    exit: Transition {
        NumberAnimation { property: "opacity"; to: 0; duration: Motion.reduced ? 0 : 120 }
    }
}
