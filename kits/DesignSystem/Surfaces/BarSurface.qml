import QtQuick
import DesignSystem

// The ground of a bar over scrolling content: clear while the content rests at that edge, then a soft fade under
// which it goes away.
Item {
    id: root

    // What scrolls under the bar
    property Flickable flickable
    // Qt.TopEdge or Qt.BottomEdge
    property int edge: Qt.TopEdge
    property color color: Theme.background.primary
    property real fade: 16
    readonly property bool atRest: !flickable || (edge === Qt.TopEdge ? flickable.contentY <= flickable.originY + 1
                                                                      : flickable.atYEnd)

    opacity: atRest ? 0 : 1
    Behavior on opacity { EaseMotion { time: 150 } }

    Rectangle {
        anchors.fill: parent
        color: root.color
    }
    Rectangle {
        width: parent.width
        height: root.fade
        y: root.edge === Qt.TopEdge ? parent.height : -height
        gradient: Gradient {
            GradientStop { position: 0; color: root.edge === Qt.TopEdge ? root.color : Qt.alpha(root.color, 0) }
            GradientStop { position: 1; color: root.edge === Qt.TopEdge ? Qt.alpha(root.color, 0) : root.color }
        }
    }
}
