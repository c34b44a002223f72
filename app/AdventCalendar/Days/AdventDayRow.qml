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
    activeFocusOnTab: false // its cards are
    Keys.forwardTo: CardKeys { list: root; onReached: index => root.show(index) }
    Accessible.role: Accessible.List
    Component.onCompleted: {
        if (Advent.progress.today < 1)
            return
        forceLayout()
        currentIndex = Advent.progress.today - 1
        contentX = Math.max(-leftMargin, Math.min((Advent.progress.today - 1) * (itemWidth + spacing) - leftMargin,
                                                  contentWidth - width + rightMargin))
    }
}
