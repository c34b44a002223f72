import QtQuick
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// Lies over the tabs while a step of the calendar is wanted. From home it grows out of the banner there.
Sheet {
    id: root

    kind: Sheet.Full
    name: qsTrId("AdventCalendar.title")
    color: AdventPalette.red
    item: Advent.isOpen
    onAboutToOpen: origin = Advent.isOpenedFromHome ? AdventEntrance.banner : null
    onDismissed: Advent.close()
    onClosed: Advent.finish()

    // Read beside everything else as soon as there is a way in, so that the first tap is answered at once.
    property Component prepared: null
    readonly property Timer preparing: Timer {
        running: Advent.isAvailable && SplashState.isDismissed && !root.prepared
        interval: 1000
        onTriggered: root.prepared = Qt.createComponent("Flow/AdventCalendarRootView.qml", Component.Asynchronous)
    }

    Loader {
        focus: true
        source: "Flow/AdventCalendarRootView.qml"
        onLoaded: item.isSettled = Qt.binding(() => root.phase === Sheet.Open)
    }
}
