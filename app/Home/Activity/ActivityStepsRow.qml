import QtQuick
import DesignSystem
import Nomivo.Home

// The day's steps against their goal, on a card like those of the workouts.
ActivityCard {
    id: root

    required property ActivityListViewModel viewModel

    enabled: false
    text: qsTrId("common_steps")
    symbol: "Symbols/steps"
    colors: [Qt.darker(Theme.semantic.steps, 1.2), Theme.semantic.steps]
    figure: viewModel.steps.count
    unit: viewModel.steps.goal
    metrics: viewModel.steps.metrics
    trailing: HomeActivityBadgeRing {
        progress: root.viewModel.steps.progress
        tint: Theme.text.onDark
    }
}
