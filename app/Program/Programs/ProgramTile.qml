import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program

// A program: its drawing, and beside that, on the drawing's own ground, what it is.
PressScale {
    id: root

    required property programCard program
    property bool isCurrent: false
    property bool showsDescription: false

    // As high as its drawing; higher where large or long texts need it.
    implicitHeight: Math.max(showsDescription ? 240 : Math.round(width * 0.498), texts.height + 32)
    text: program.name + ", " + program.subtitle
    pressedScale: 0.97
    Accessible.description: isCurrent ? qsTrId("Program.presentation.currentProgram") : ""

    Item {
        width: root.width
        height: root.height
        Picture { id: drawing; anchors.fill: parent; name: root.program.image; fills: true; spreads: true; darkGround: Theme.dark; radius: 16 }
        Column {
            readonly property color ink: drawing.ground.hslLightness < 0.5 ? "white" : "#14201a"

            id: texts
            x: root.showsDescription ? 32 : 16
            anchors.verticalCenter: parent.verticalCenter
            width: root.width * 0.5 - x
            spacing: 2
            AppText {
                width: parent.width
                text: root.program.name
                style: root.showsDescription ? "title1" : "title2"
                color: texts.ink
                wrapMode: Text.Wrap
                lineHeight: 0.9
            }
            AppText {
                width: parent.width
                text: root.program.subtitle
                style: root.showsDescription ? "bodyLarge" : "callout"
                color: texts.ink
                wrapMode: Text.Wrap
            }
            AppText {
                width: Math.min(parent.width, 480)
                topPadding: 10
                visible: root.showsDescription
                text: root.program.description
                style: "bodyLarge"
                color: texts.ink
                wrapMode: Text.Wrap
            }
        }
        Rectangle {
            anchors { right: parent.right; top: parent.top; margins: 16 }
            visible: root.isCurrent
            width: 32
            height: 32
            radius: 16
            color: Theme.brand.brand500
            AppIcon { anchors.centerIn: parent; name: "checkmark"; size: 20; color: Theme.text.contrast }
        }
    }
}
