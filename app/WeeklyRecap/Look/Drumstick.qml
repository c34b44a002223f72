import QtQuick
import DesignSystem
import Nomivo.WeeklyRecap

// Stands for protein.
Item {
    id: root

    readonly property color color: Theme.semantic.protein

    implicitWidth: 38
    implicitHeight: 34

    component Piece: Rectangle {
        property real dx
        property real dy
        x: root.width / 2 + dx - width / 2
        y: root.height / 2 + dy - height / 2
        radius: Math.min(width, height) / 2
        color: root.color
    }
    Piece { width: 5; height: 14; rotation: 45; dx: -7; dy: 7 }
    Piece { width: 6.5; height: 6.5; dx: -12; dy: 9 }
    Piece { width: 6.5; height: 6.5; dx: -9; dy: 12.5 }
    Piece { width: 24; height: 19; radius: 9.5; rotation: -35; dx: 4; dy: -4 }
    Piece { width: 8; height: 4; rotation: -35; dx: 8; dy: -8; color: "#73ffffff" }
}
