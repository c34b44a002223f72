import QtQuick
import TovuKoviUIKit
import Nomivo.AdventCalendar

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

    Loader {
        focus: true
        source: "Flow/AdventCalendarRootView.qml"
        onLoaded: item.isSettled = Qt.binding(() => root.phase === Sheet.Open)
    }
}
