import QtQuick
import DesignSystem
import Nomivo.Activity

// A workout on a card. One that the user may change is a button.
ActivityCard {
    id: root

    required property activityListItem item
    property string energyUnit

    enabled: item.editableId > 0
    text: item.activityName
    // White text stands on it, also where the colour is lifted for the dark.
    tint: Theme.dark ? Qt.darker(Theme.semantic.burnedCalories, 1.8) : Theme.ink.burnedCalories
    symbol: item.activityIcon
    figure: item.caloriesText
    unit: item.caloriesText ? energyUnit : ""
    metrics: item.metrics
}
