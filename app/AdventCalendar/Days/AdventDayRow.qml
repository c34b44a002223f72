import QtQuick
import TovuKoviUIKit
import Nomivo.AdventCalendar

// All days side by side, as its delegate shows them. It begins at today.
CarouselCell {
    model: Advent.days
    Accessible.role: Accessible.List
    Component.onCompleted: {
        if (Advent.progress.today > 0)
            currentIndex = firstIndex = Advent.progress.today - 1
    }
}
