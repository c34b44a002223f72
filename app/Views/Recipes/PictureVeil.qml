import QtQuick

// Darkens the foot of a picture, so that white texts can be read on it.
Rectangle {
    readonly property real reach: 190

    radius: 16
    gradient: Gradient {
        GradientStop { position: 0; color: "#00171618" }
        GradientStop { position: Math.max(0, 1 - reach / Math.max(1, height)); color: "#03171618" }
        GradientStop { position: 1; color: "#e6171618" }
    }
}
