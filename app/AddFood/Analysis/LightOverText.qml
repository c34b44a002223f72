import QtQuick
import Qt5Compat.GraphicalEffects
import DesignSystem

// A text with the band of light of ShimmeringText. It begins above the top left corner and ends below the bottom right
// one.
LinearGradient {
    required property Item label
    required property ShimmeringText shimmer

    source: label
    start: Qt.point(width * (1.3 * shimmer.at - 0.3), height * (1.3 * shimmer.at - 0.3))
    end: Qt.point(width * 1.3 * shimmer.at, height * 1.3 * shimmer.at)
    gradient: Gradient {
        GradientStop { position: 0; color: Qt.alpha(Theme.text.primary, 0.4) }
        GradientStop { position: 0.5; color: Theme.text.primary }
        GradientStop { position: 1; color: Qt.alpha(Theme.text.primary, 0.4) }
    }
}
