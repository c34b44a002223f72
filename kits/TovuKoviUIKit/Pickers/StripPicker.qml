import QtQuick
import DesignSystem
import TovuKoviUIKit

// A row of whole numbers to choose from. The one in the middle is selected; the others shrink and fade beside it.
RulerScroller {
    id: root

    property real itemWidth: 75
    property color titleLabelColor: Theme.kit.gray7
    property string accessibleName: config.titleLabel
    // What the value means, for a screen reader
    property string meaning
    // What can be chosen stands above the value, since something else was typed.
    readonly property bool tellsLimits: value.limits !== ""
    readonly property bool showsValue: value.isEditing || tellsLimits
    readonly property int beside: Math.ceil(width / itemWidth / 2)

    implicitWidth: 353
    implicitHeight: 120
    stepLength: itemWidth
    selectsClickedStep: true

    // Of a spin box, only the bare number would be said.
    Accessible.role: Accessible.EditableText
    Accessible.name: accessibleName
    Accessible.description: [valueText + " " + config.titleLabel, meaning].filter(part => part).join(", ")
    Accessible.onDescriptionChanged: if (activeFocus) ScreenReader.say(Accessible.description)
    Accessible.focusable: true
    Accessible.onIncreaseAction: stepBy(1)
    Accessible.onDecreaseAction: stepBy(-1)

    FocusRing { shown: root.visualFocus && !value.hasKeyboard; gap: -4; radius: 16 }
    WheelTurn { z: 1; anchors.fill: parent; onTurned: notches => root.stepBy(notches) }

    Masked {
        anchors.fill: parent
        fade: 40
        Repeater {
            model: 2 * root.beside + 1
            AppText {
                required property int index
                readonly property int step: Math.round(root.position) - root.beside + index
                readonly property real distance: step - root.position
                readonly property real nearness: 1 - Math.min(Math.abs(distance) * root.itemWidth / 150, 1)
                readonly property real strength: Math.sin(Math.PI / 2 * Math.pow(nearness, 3))

                x: (root.width - width) / 2 + distance * root.itemWidth + Math.sign(distance) * 10 * (1 - strength)
                y: value.y + (value.height - height) / 2
                visible: step >= 0 && step <= root.lastStep && !(root.showsValue && Math.abs(distance) < 0.5)
                scale: 0.35 + 0.65 * Math.sin(Math.PI / 2 * nearness * nearness)
                opacity: 0.2 + 0.8 * strength
                text: visible && root.config ? root.textAt(step) : "" // The first number may come with another configuration.
                font: value.font
            }
        }
    }
    PickerValue {
        id: value
        x: (root.width - width) / 2
        y: (root.height - height - (caption.visible ? caption.height : 0)) / 2
        opacity: root.showsValue ? 1 : 0
        ruler: root
    }
    AppText {
        id: caption
        x: (root.width - width) / 2
        y: value.y + value.height
        visible: text
        text: root.config.titleLabel.toUpperCase()
        style: "subheadline2"
        color: root.titleLabelColor
    }
}
