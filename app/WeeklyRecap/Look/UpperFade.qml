import QtQuick
import DesignSystem

// Under it long pages pass below the buttons at the upper edge.
Rectangle {
    id: root

    // How far the page has moved up
    property real scrolled: 0
    // The page's own colour at a height
    property var groundAt: y => Theme.background.primary

    height: 84
    opacity: Math.max(0, Math.min(1, scrolled / 24))
    visible: opacity > 0
    gradient: Gradient {
        GradientStop { position: 0; color: root.groundAt(0) }
        GradientStop { position: 0.65; color: root.groundAt(0.65 * 84) }
        GradientStop { position: 1; color: Qt.alpha(root.groundAt(84), 0) }
    }
}
