import QtQuick
import Qt5Compat.GraphicalEffects

// Marks what belongs to a made-up person: layer.effect of a symbol or a text.
LinearGradient {
    start: Qt.point(0, 0)
    end: Qt.point(width, height)
    gradient: Gradient {
        GradientStop { position: 0; color: "#4338ca" }
        GradientStop { position: 1; color: "#ec4899" }
    }
}
