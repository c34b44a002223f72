import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// An entry of the journal on its card, below its day when it is the first one. One that can be opened is a button.
Item {
    id: root

    required property trendJournalRow row
    readonly property string spoken: [row.overline, row.title, Typography.spoken(row.subtitle), row.figure].filter(part => part).join(", ")

    signal clicked()

    implicitHeight: card.y + card.height + 8

    AppText {
        id: heading
        x: 16
        y: 8
        visible: text
        text: root.row.heading
        style: "calloutEmphasized"
        color: Theme.text.secondary
        Accessible.role: Accessible.Heading
    }
    Loader {
        id: card
        x: 16
        y: heading.visible ? heading.y + heading.height + 8 : 0
        width: root.width - 32
        sourceComponent: root.row.canBeOpened ? button : plain
    }
    Component {
        id: plain
        CardSurface {
            objectName: "entry"
            implicitHeight: line.height + 24
            Accessible.role: Accessible.ListItem
            Accessible.name: root.spoken
            TrendJournalLine { id: line; x: 12; y: 12; width: parent.width - 24; row: root.row }
        }
    }
    Component {
        id: button
        HomeCard {
            objectName: "entry"
            padding: 12
            clickable: true
            text: root.spoken
            onClicked: root.clicked()
            TrendJournalLine { width: card.width - 24; row: root.row }
        }
    }
}
