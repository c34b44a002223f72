import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Rings"
        Row {
            spacing: 16
            Ring { width: 80; height: 80; lineWidth: 8; to: 0.68; color: Theme.semantic.goal; trackColor: Theme.solid.neutral300 }
            Ring { width: 80; height: 80; lineWidth: 8; to: 0.001; color: Theme.semantic.goal; trackColor: Theme.solid.neutral300 }
            Ring { width: 40; height: 40; to: 1; color: Theme.semantic.steps; trackColor: Qt.alpha(Theme.semantic.steps, 0.25) }
            Ring { width: 40; height: 40; to: 0.3; flatEnds: true; color: Theme.semantic.water; trackColor: Qt.alpha(Theme.semantic.water, 0.25) }
            Ring { width: 24; height: 24; lineWidth: 2; to: 0.7; color: Theme.semantic.burnedCalories; trackColor: Qt.alpha(Theme.semantic.burnedCalories, 0.25) }
        }
    }
    Example {
        label: "A day's goals: none, some, all of them"
        Row {
            spacing: 12
            Repeater {
                model: [[1, 0], [1, 1], [3, 1], [4, 2], [5, 5], [7, 3]]
                SegmentRing {
                    required property var modelData
                    width: 40; height: 40
                    count: modelData[0]; achieved: modelData[1]
                    color: Theme.brand.brand500; restColor: Theme.kit.gray4
                }
            }
        }
        Row {
            spacing: 12
            Repeater {
                model: [[3, 0], [3, 1], [4, 2], [5, 5], [7, 3]]
                SegmentRing {
                    required property var modelData
                    width: 40; height: 40; square: true; lineWidth: 3
                    count: modelData[0]; achieved: modelData[1]
                    color: Theme.brand.brand500; restColor: Theme.kit.gray4
                }
            }
        }
    }
    Example {
        label: "Outlines: soft square, filled and in part; dashes; dots"
        Row {
            spacing: 16
            PathStroke { width: 56; height: 56; shape: PathStroke.SoftSquare; lineWidth: 0; fillColor: Theme.brand.brand500 }
            PathStroke { width: 56; height: 56; shape: PathStroke.SoftSquare; lineWidth: 4; to: 0.7; color: Theme.semantic.goal }
            PathStroke { width: 56; height: 56; shape: PathStroke.Circle; lineWidth: 2; dash: 6; space: 6; color: Theme.text.tertiary }
        }
        PathStroke { width: parent.width; height: 2; dash: 8; space: 6; color: Theme.text.tertiary }
        DottedLine { width: parent.width; height: 2; color: Theme.kit.gray6 }
        DottedLine { width: parent.width; height: 4; color: Theme.kit.gray6 }
    }
    Example {
        label: "Boxes: a card, one with two round corners, one with a border"
        Row {
            spacing: 16
            CardSurface { width: 100; height: 72 }
            RoundedBox { width: 100; height: 72; radius: 0; topLeftRadius: 24; topRightRadius: 24; color: Theme.background.secondary }
            RoundedBox { width: 100; height: 72; radius: 12; borderWidth: 1; borderColor: Theme.border.gray40; color: Theme.background.secondary }
        }
        Row {
            spacing: 16
            GlassCapsule { text: "Protein" }
            GlassCapsule { text: "Enable"; picture: "heart.fill"; tint: Theme.kit.pink; bold: true }
        }
    }
}
