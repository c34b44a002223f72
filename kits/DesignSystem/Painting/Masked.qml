import QtQuick
import DesignSystem

// Shows of what lies inside only the part within round corners, or lets it vanish softly towards both sides.
Item {
    id: root

    default property alias content: inside.data
    property bool masks: true
    property real upperRadius: 0
    property real lowerRadius: upperRadius
    // What lies below isn't shown.
    property real shownHeight: height
    // The width in which both sides vanish; then the corners aren't round.
    property real fade: 0

    readonly property bool paints: masks && !GraphicsCard.draws

    layer.enabled: masks && GraphicsCard.draws && width > 0
    // The layer doesn't hold on to it: without an owner it would be thrown away.
    layer.effect: GraphicsCard.draws ? Qt.createComponent("MaskEffect.qml", Component.PreferSynchronous, root) : null

    Behind {
        id: behind
        anchors.fill: parent
        visible: root.paints
        shape: Qt.size(width, root.shownHeight)
        upperRadius: root.upperRadius
        lowerRadius: root.lowerRadius
        fade: root.fade
    }
    Item {
        id: inside
        anchors.fill: parent
        clip: root.paints // as a layer is
        // Looks the same, but what is behind is painted, too.
        opacity: root.paints ? 0.999 : 1
    }
    Behind { anchors.fill: parent; visible: root.paints; first: behind }
}
