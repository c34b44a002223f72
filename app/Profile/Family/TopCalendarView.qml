import QtQuick
import DesignSystem
import TovuCalendarUI
import TovuKoviUIKit

// The days of a week in a strip; a swipe leads to another week.
CalendarWeekView {
    id: root

    required property date selectedDate

    signal dayClicked(date day)

    height: 68
    spacing: 0
    clip: true
    dayDelegate: ProfileCalendarDayCell {
        topPadding: 4 // for the ring around it
        isSelected: day.isSame(root.selectedDate)
        onClicked: {
            ScreenReader.say(text)
            root.dayClicked(day.date)
        }
    }
}
