import QtQuick
import DesignSystem
import Nomivo.Calendar
import "../frame"

Column {
    id: root
    spacing: 32

    Example {
        label: "Above home"
        HomeTopCalendarView { x: -16; width: root.width + 32 }
    }
    Example {
        label: "Reached with the keyboard"
        HomeTopCalendarView {
            x: -16
            width: root.width + 32
            Component.onCompleted: Qt.callLater(() => nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason))
        }
    }
    Example {
        label: "With the names beside the numbers"
        HomeTopCalendarView { x: -16; width: 700; isInline: true }
    }
    Example {
        label: "Beside home in a wide window, and in a low one"
        Row {
            spacing: 48
            HomeTopCalendarView { width: 64; height: 536; vertical: true }
            HomeTopCalendarView { width: 64; height: 380; vertical: true }
            HomeTopCalendarView { width: 64; height: 280; vertical: true }
        }
    }
}
