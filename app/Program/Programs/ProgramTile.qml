import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// A program by its picture.
PressScale {
    id: root

    required property programCard program
    property bool isCurrent: false
    property bool showsDescription: false

    text: program.name + ", " + program.subtitle
    pressedScale: 0.97
    Spoken.selected: isCurrent

    Item {
        width: root.width
        height: root.height
        Picture { anchors.fill: parent; name: root.program.image; fills: true; spreads: true; radius: 16 }
        PictureVeil { anchors.fill: parent; visible: !root.showsDescription; textHeight: texts.height + 24 }
        // In a wide tile the texts stand beside the drawing, which keeps its colours.
        Rectangle {
            anchors.fill: parent
            visible: root.showsDescription
            radius: 16
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: "#cc14281d" }
                GradientStop { position: 0.48; color: "#b814281d" }
                GradientStop { position: 0.68; color: "#0014281d" }
            }
        }
        Column {
            id: texts
            x: 16
            anchors { bottom: parent.bottom; bottomMargin: 16 }
            width: parent.width - 32
            spacing: 2
            AppText { width: parent.width; text: root.program.name; style: "title2"; color: "white"; elide: Text.ElideRight }
            AppText { width: parent.width; text: root.program.subtitle; style: "callout"; color: "#e6ffffff"; wrapMode: Text.Wrap }
            AppText {
                width: Math.min(parent.width, 560)
                topPadding: 10
                visible: root.showsDescription
                text: root.program.description
                style: "bodyLarge"
                color: "white"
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
