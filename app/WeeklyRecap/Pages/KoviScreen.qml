import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// What the mentor makes of the week.
RecapPage {
    id: root

    readonly property koviFigures figures: RecapFigures.kovi(store.context)

    bottomRoom: 100
    onEntered: figures.enter()

    SummaryStars {
        parent: root
        page: root
        x: root.columnX
        y: root.columnY - 14
        width: root.columnWidth
        color: Theme.dark ? "#f5c553" : "#f0b021"
    }
    Arrival {
        Layout.topMargin: 56
        Layout.leftMargin: 40
        Layout.rightMargin: 40
        page: root
        after: 50
        response: 0.55
        damping: 0.7
        from: 0.92
        RecapText {
            text: root.figures.headline
            face: "bold"
            size: text.length > 40 ? 31 : 38
            lineHeight: 0.92
        }
    }
    Item { implicitHeight: 36 }
    RecapAside {
        page: root
        Repeater {
            model: root.figures.cards
            Arrival {
                id: place
                required property int index
                required property koviCard modelData
                Layout.leftMargin: 24
                Layout.rightMargin: 24
                Layout.bottomMargin: 10
                page: root
                after: 250 + 80 * index
                damping: 0.85
                rise: 14
                KoviTipCard { card: place.modelData }
            }
        }
    }
    Spacer { minimum: 10 }
}
