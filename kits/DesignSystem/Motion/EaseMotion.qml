import QtQuick
import DesignSystem

// Moves a number in a given time: Behavior on opacity { EaseMotion { time: 200 } }
NumberAnimation {
    property int time: 200

    duration: Motion.reduced ? 0 : time
    easing.type: Easing.OutQuad
}
