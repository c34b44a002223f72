import QtQuick
import DesignSystem
import Exhibits
import TovuCalendarUI
import TovuKoviUIKit
import "../frame"

// Small parts of the kits.
Column {
    id: root
    spacing: 24

    Example {
        label: "Apps of the family"
        CenteredFlow {
            width: root.width
            Repeater {
                model: 5
                KoviAppCell {
                    required property int index
                    app: index
                    isSelected: chosen.app === index
                    onClicked: chosen.app = index
                }
            }
        }
        QtObject { id: chosen; property int app: 1 }
    }
    Example {
        label: "A text with tags"
        KoviText {
            width: parent.width
            markup: "Eat <b>slowly</b>, <em>enjoy</em> it, <s>count every crumb</s> and read <a href=\"https://example.org\">more</a>."
        }
    }
    Example {
        label: "The profile's week"
        CalendarWeekView {
            id: week
            property date chosen: pager.visibleDate
            x: -16
            width: root.width + 32
            height: 64
            dayDelegate: ProfileCalendarDayCell {
                isSelected: day.isSame(week.chosen)
                onClicked: week.chosen = day.date
            }
        }
    }
    Example {
        label: "Messages for developers"
        EventConsole {
            width: root.width
            height: 120
            viewModel: EventConsoleManager {
                Component.onCompleted: {
                    add("The recipes are loaded", Theme.kit.blue)
                    add("The service doesn't answer", Theme.kit.gray6)
                }
            }
        }
    }
}
