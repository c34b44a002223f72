import QtQuick
import DesignSystem
import Nomivo.Activity

// A workout on a card of its kind's colours. One that the user may change is a button.
ActivityCard {
    id: root

    required property activityListItem item
    property string energyUnit

    enabled: item.editableId > 0
    text: item.activityName
    colors: item.gradientColors
    symbol: item.activityIcon
    figure: item.caloriesText
    unit: item.caloriesText ? energyUnit : ""
    metrics: item.metrics
}
