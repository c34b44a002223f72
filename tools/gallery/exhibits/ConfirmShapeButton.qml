import QtQuick
import DesignSystem

// The button that confirms, with an arrow on a round badge at its end.
AppButton {
    id: root

    property color shapeColor: "#33ffffff"

    PathStroke {
        anchors { right: parent.right; rightMargin: 18; verticalCenter: parent.verticalCenter }
        width: 34
        height: 34
        shape: PathStroke.SoftSquare
        lineWidth: 0
        fillColor: root.shapeColor
        AppIcon { anchors.centerIn: parent; name: "Common/arrow-next-small-ico"; size: 20; color: root.ink }
    }
}
