import QtQuick
import Gallery
import TovuDebugMenu

// Every kind of row of the debug menu.
Item {
    implicitHeight: 860

    DebugPageView { anchors.fill: parent; page: SampleDebugMenu.page() }
}
