import QtQuick
import DesignSystem
import Nomivo.Program
import Nomivo.Views

// What there is to eat in a meal of the plan, below its picture.
Column {
    id: root

    required property plannedMeal meal

    spacing: 4
    FittingText { width: parent.width; text: root.meal.name; style: "headline" }
    AppText {
        width: parent.width
        visible: text
        text: root.meal.dishes
        style: "callout"
        color: Theme.text.secondary
        wrapMode: Text.Wrap
        maximumLineCount: Theme.textGrowth > 0 ? 7 : 3
        elide: Text.ElideRight
    }
    Flow {
        width: parent.width
        spacing: 12
        RecipeBadge { symbol: "flame"; text: root.meal.calories }
        RecipeBadge { symbol: "clock"; text: root.meal.duration }
    }
}
