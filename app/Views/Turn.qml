import QtQuick
import QtQuick.Templates as T
import TovuKoviUIKit
import Nomivo.Views

// For what appears by itself, a question or some news: one thing at a time. Its turn comes when the splash screen
// has gone and nothing lies over the window's page.
Item {
    id: root

    property bool wanted: false
    // For how long the page was free before.
    property int rest: 0
    signal came()

    property bool isFree: false
    function look() { isFree = !SheetStack.isPageCovered() }
    Component.onCompleted: look()
    Connections {
        target: root.T.Overlay.overlay
        function onChildrenChanged() { root.look() }
    }
    Timer {
        interval: Math.max(1, root.rest) // a timer of none doesn't repeat
        repeat: true // what came may have had nothing to show
        running: root.wanted && root.isFree && SplashState.isDismissed
        onTriggered: {
            root.look() // what opened has only now become visible
            if (root.isFree)
                root.came()
        }
    }
}
