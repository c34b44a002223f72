import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// The tint of a page, which fades out towards its middle.
Rectangle {
    id: root

    property string kind
    readonly property color tint: {
        const tints = {
            meals: ["#fbe9d2", "#37290f"], topMeal: ["#fbe9d2", "#37290f"],
            nutrition: ["#dcd6f5", "#37305f"], burned: ["#fdd3b0", "#5c3517"],
            steps: ["#bfe0dd", "#17434a"], kovi: ["#fbe3a2", "#4f3f12"],
            starterTip: [Theme.background.primary, Theme.background.primary],
            offline: ["#e7eae5", "#2a2b2d"]
        }
        return (tints[kind] ?? ["#d5ebb6", "#25401f"])[Theme.dark ? 1 : 0]
    }
    readonly property bool isDeep: kind === "meals" || kind === "topMeal"

    readonly property color half: Qt.tint(Theme.background.primary, Qt.alpha(tint, 0.4))
    readonly property real middle: isDeep ? 0.55 : 0.23

    // Its colour in the upper part
    function colorAt(y: real) : color { return Qt.tint(tint, Qt.alpha(half, Math.min(1, y / (middle * height)))) }

    gradient: Gradient {
        GradientStop { position: 0; color: root.tint }
        GradientStop { position: root.middle; color: root.half }
        GradientStop { position: root.isDeep ? 1 : 0.45; color: Theme.background.primary }
    }
}
