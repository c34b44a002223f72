import QtQuick
import DesignSystem
import Nomivo.Activity

// The day's steps against their goal, on a card like those of the workouts.
ActivityCard {
    id: root

    required property ActivityListViewModel viewModel

    enabled: false
    text: qsTrId("common_steps")
    symbol: "Symbols/steps"
    // White text stands on it, also where the colour is lifted for the dark.
    tint: Theme.dark ? Qt.darker(Theme.semantic.steps, 1.4) : Theme.semantic.steps
    figure: viewModel.steps.count
    unit: viewModel.steps.goal
    metrics: viewModel.steps.metrics
    trailing: HomeActivityBadgeRing {
        symbol: progress < 1 ? "" : "checkmark"
        progress: root.viewModel.steps.progress
        tint: Theme.text.onDark
    }
}
