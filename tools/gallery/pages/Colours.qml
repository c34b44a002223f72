import QtQuick
import DesignSystem
import "../frame"

Column {
    id: root

    component Swatches: Flow {
        property var group
        property var names
        width: root.width
        spacing: 8
        Repeater {
            model: names
            Column {
                required property string modelData
                spacing: 4
                RoundedBox { width: 84; height: 44; radius: 10; color: group[modelData]; borderWidth: 1; borderColor: Theme.border.gray30 }
                AppText { width: 84; text: modelData; style: "footnote"; color: Theme.text.tertiary; elide: Text.ElideRight }
            }
        }
    }

    spacing: 24

    Example {
        label: "One colour, one meaning"
        Swatches { group: Theme.semantic; names: ["protein", "carbs", "fat", "water", "steps", "burnedCalories", "goal"] }
        Swatches { group: Theme.semantic.status; names: ["success", "warning", "critical"] }
    }
    Example {
        label: "The same for texts, on a page and on a card"
        Repeater {
            model: [false, true]
            RoundedBox {
                required property bool modelData
                width: root.width; height: texts.height + 24; radius: 16
                color: modelData ? Theme.background.secondary : Theme.background.primary
                Flow {
                    id: texts
                    x: 12; y: 12; width: parent.width - 24; spacing: 12
                    Repeater {
                        model: ["protein", "carbs", "fat", "water", "steps", "burnedCalories", "goal"]
                        AppText { required property string modelData; text: modelData; style: "calloutEmphasized"; color: Theme.ink[modelData] }
                    }
                    Repeater {
                        model: ["primary", "secondary", "tertiary", "quaternary"]
                        AppText { required property string modelData; text: modelData; color: Theme.text[modelData] }
                    }
                }
            }
        }
    }
    Example {
        label: "Brand and accents"
        Swatches { group: Theme.brand; names: ["brand500", "brand100"] }
        Swatches { group: Theme.default; names: ["orange", "orange2", "blue", "green2", "greenDark"] }
        Row {
            spacing: 8
            Swatches { width: 84 * 2 + 8; group: Theme.orange; names: ["orange100", "orange900"] }
            Swatches { width: 84 * 2 + 8; group: Theme.blue; names: ["blue100", "blue900"] }
        }
    }
    Example {
        label: "Grounds"
        Swatches { group: Theme.background; names: ["primary", "secondary", "tertiary", "quaternary", "elevatedPrimary", "elevatedSecondary", "elevatedTertiary"] }
        Swatches { group: Theme.surface; names: ["neutral100", "neutral300", "cardBackground", "primaryElevated", "elevatedCardBackground", "glass"] }
        Swatches { group: Theme.solid; names: ["neutral200", "neutral300", "neutral600", "neutral700", "label5", "label10", "label25", "label50", "label100"] }
        Swatches { group: Theme.border; names: ["gray30", "gray40", "separator"] }
    }
    Example {
        label: "The kit's palette"
        Swatches {
            group: Theme.kit
            names: ["gray1", "gray2", "gray3", "gray4", "gray6", "gray7", "gray9", "dark-4", "dark-8", "dark-50", "blue", "blue2", "blue3",
                    "green", "orange", "orange2", "pink", "purple", "red", "red2", "turquoise", "navigationBar"]
        }
        Swatches {
            group: Theme.goals
            names: ["blue-background", "blue-image", "pink-background", "pink-image", "orange-background", "orange-image", "green-background", "green-image"]
        }
    }
}
