import QtQuick
import DesignSystem
import TovuKoviUIKit

// One goal of the day: its symbol in a ring that fills, its title, and that it is reached.
Item {
    id: root

    required property int goal // a GoalType
    property real progress: 0
    readonly property bool complete: progress >= 1
    readonly property var look: GoalLooks.look(goal)

    implicitWidth: texts.x + texts.implicitWidth
    implicitHeight: 40
    Spoken.text: texts.caption + ", " + look.title

    Ring {
        width: 40
        height: 40
        lineWidth: 2
        to: Math.min(1, root.progress)
        color: Theme.kit[root.look.color]
    }
    RoundedBox {
        x: 4
        y: 4
        width: 32
        height: 32
        radius: 16
        color: root.complete ? Theme.kit[root.look.color] : Theme.goals[root.look.backgroundColor]
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 300; easing.type: Easing.InOutQuad } }

        AppIcon {
            anchors.centerIn: parent
            name: root.look.symbol
            size: 20
            color: root.complete ? "white" : Theme.goals[root.look.imageColor]
            Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 300; easing.type: Easing.InOutQuad } }
        }
    }
    GoalTexts {
        id: texts
        x: 52
        width: root.width - x
        title: root.look.title
        caption: qsTrId("daily.goal.complete")
    }
}
