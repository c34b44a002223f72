import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// How far something has come in after its page did: from 0 to 1, on a spring or in a given time. On a page that was
// seen before, and with reduced motion, it is there at once.
QtObject {
    id: root

    required property RecapPage page
    property int after: 0
    property int time: 0 // in place of the spring
    property real response: 0.5
    property real damping: 0.8

    property real value: 0

    readonly property bool on: page.on
    onOnChanged: begin()
    Component.onCompleted: begin()

    function begin() {
        if (!on || value > 0)
            return
        if (page.isStill)
            value = 1
        else
            motion.start()
    }

    readonly property SequentialAnimation motion: SequentialAnimation {
        PauseAnimation { duration: root.after }
        NumberAnimation {
            readonly property springCurve curve: Motion.spring(root.response, root.damping)
            target: root
            property: "value"
            to: 1
            duration: root.time > 0 ? root.time : curve.duration
            easing: root.time > 0 ? easeOut.easing : curve.easing
        }
    }
    readonly property NumberAnimation easeOut: NumberAnimation { easing.type: Easing.OutQuad }
}
