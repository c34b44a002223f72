import QtQuick
import DesignSystem
import TovuCalendarUI

// The plain day of a month: its number.
CalendarDayButton {
    id: root

    contentItem: AppText {
        text: root.day.number
        style: "bodyEmphasized"
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
    }
    background: Item { FocusRing { shown: root.visualFocus; gap: -4 } }
}
