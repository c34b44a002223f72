import QtQuick
import DesignSystem
import TovuKoviUIKit

// A day's goals as a ring with one piece each.
SegmentRing {
    implicitWidth: 40
    implicitHeight: 40
    color: TovuKoviUIKitConfig.primaryColor
    restColor: Theme.kit.gray4
    Behavior on achieved { EaseMotion { time: 350; easing.type: Easing.InOutQuad } }
}
