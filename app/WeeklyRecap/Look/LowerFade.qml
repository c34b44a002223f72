import QtQuick
import DesignSystem

// Below it texts run out under what lies at the lower edge.
Rectangle {
    id: root

    property bool shown

    opacity: shown ? 1 : 0
    visible: opacity > 0
    Behavior on opacity { EaseMotion { } }
    gradient: Gradient {
        GradientStop { position: 0; color: Qt.alpha(Theme.background.primary, 0) }
        GradientStop { position: 0.3; color: Qt.alpha(Theme.background.primary, 0.96) }
        GradientStop { position: 1; color: Theme.background.primary }
    }
}
