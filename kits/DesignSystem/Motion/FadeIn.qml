import QtQuick
import DesignSystem

// A page that fades in over the one before: StackView { pushEnter: FadeIn {} }
Transition {
    EaseMotion {
        property: "opacity"
        from: 0
        to: 1
    }
}
