pragma Singleton
import QtQuick
import DesignSystem

// The symbol and the colour of each metric, by its number.
QtObject {
    readonly property var symbols: ["figure.stand", "fork.knife", "flame.fill", "align.vertical.bottom.fill", "figure.walk", "drop.fill"]
    readonly property var colors: [Theme.brand.brand500, Theme.brand.brand500, Theme.ink.burnedCalories,
                                   Theme.semantic.status.success, Theme.ink.steps, Theme.ink.water]
}
