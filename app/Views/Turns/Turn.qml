import QtQuick
import QtQuick.Templates as T
import TovuKoviUIKit
import Nomivo.Views

// For what appears by itself, a question or some news: one thing at a time. Its turn comes when the splash screen
// has gone, nothing lies over the window's page and the user rests after what he came for.
Item {
    id: root

    property bool wanted: false
    // Takes neither keys nor clicks from anybody, or goes on with what the user was at: it needn't wait for a rest.
    property bool isWelcome: false
    // For how long the page was free before.
    property int rest: 0
    signal came()

    property bool isFree: false
    readonly property bool isMoment: isWelcome || UserPause.isThere
    function look() { isFree = !SheetStack.isPageCovered() }
    Component.onCompleted: look()
    Connections {
        target: root.T.Overlay.overlay
        function onChildrenChanged() { root.look() }
    }
    Timer {
        interval: Math.max(1, root.rest) // a timer of none doesn't repeat
        repeat: true // what came may have had nothing to show
        running: root.wanted && root.isFree && SplashState.isDismissed && root.isMoment
        onTriggered: {
            root.look() // what opened has only now become visible
            if (root.isFree)
                root.came()
        }
    }
}
