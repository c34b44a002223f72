import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// A recap from its first page to its last, over the whole window.
FocusScope {
    id: root

    required property RecapStore store

    focus: true
    SheetStack.isDismissable: false // a drag turns pages
    SheetStack.onRefused: root.store.close()
    Component.onCompleted: RecapFeel.begin()
    Component.onDestruction: {
        RecapFeel.end()
        store.hasLeft()
    }

    Keys.onPressed: event => {
        event.accepted = true
        const byPage = event.key === Qt.Key_Space || event.key === Qt.Key_PageDown || event.key === Qt.Key_PageUp
        const isReturn = (event.key === Qt.Key_Return || event.key === Qt.Key_Enter) && !event.isAutoRepeat
        // A page that is longer than the window is read to its end first.
        if (event.key === Qt.Key_Down || event.key === Qt.Key_Space || event.key === Qt.Key_PageDown || isReturn)
            player.item.scroll(1, byPage || isReturn) || store.next()
        else if (event.key === Qt.Key_Up || event.key === Qt.Key_PageUp)
            player.item.scroll(-1, byPage) || store.goBy(-1)
        else if (event.key === Qt.Key_Escape)
            store.close()
        else if (event.key === Qt.Key_M)
            RecapFeel.soundOn = !RecapFeel.soundOn
        else
            event.accepted = false
    }

    Loader {
        id: player
        anchors.fill: parent
        focus: true
        Component.onCompleted: setSource(root.store.isStory ? "StoryPlayer.qml" : "SwipePlayer.qml", { store: root.store })
    }
    RecapToast { anchors.fill: parent; store: root.store }

    Connections {
        target: root.store
        function onIsShownChanged() {
            if (!root.store.isShown)
                root.SheetStack.dismiss()
        }
    }
}
