import QtQuick
import DesignSystem
import Nomivo.AdventCalendar

// All days side by side, as its delegate shows them. It begins at today.
Carousel {
    id: root

    leftMargin: 16
    rightMargin: 16
    spacing: 12
    model: Advent.days
    Accessible.role: Accessible.List
    Component.onCompleted: {
        if (Advent.progress.today < 1)
            return
        forceLayout()
        contentX = Math.max(-leftMargin, Math.min((Advent.progress.today - 1) * (itemWidth + spacing) - leftMargin,
                                                  contentWidth - width + rightMargin))
    }
}
