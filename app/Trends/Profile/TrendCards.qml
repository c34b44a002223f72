import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// The last seven days of everything that has a trend, but for the weight, which has a card of its own.
HomeSection {
    id: root

    required property SheetCoordinator coordinator
    readonly property ProfileTrendsViewModel viewModel: ProfileTrendsViewModel { isActive: root.visible }
    readonly property int columns: Theme.textScale > 1.3 ? 1 : Math.max(1, Math.floor((cardWidth + 12) / 312))

    topPadding: 8
    bottomPadding: 24
    title: qsTrId("Trends.section.title")
    subtitle: viewModel.weekLabel

    Grid {
        id: grid
        width: parent.width
        columns: root.columns
        spacing: 12
        Repeater {
            model: root.viewModel.cards
            TrendCard {
                objectName: card.name + "Card"
                width: (grid.width + grid.spacing) / grid.columns - grid.spacing
                onClicked: root.coordinator.show(card.name + "Trend")
            }
        }
    }
}
