import QtQuick
import DesignSystem
import TovuKoviUIKit

// A ruler for body measures: the value in large figures, the ticks that slide past its indicator and, when the
// configuration has one, the mark of the present value with the way to it.
RulerScroller {
    id: root

    property color mainColor: Theme.brand.brand500
    property color titleLabelColor: Theme.kit.gray6
    property string accessibleName: config.titleLabel
    // What the value means, for a screen reader
    property string meaning
    // What can be chosen stands above the value, since something else was typed.
    readonly property bool tellsLimits: value.limits !== ""
    // In a low place, the figures and the ticks are smaller.
    readonly property bool isCompact: !vertical && height > 0 && height < 200
    readonly property real markRoom: currentStep >= 0 ? 18 : 0
    readonly property real lowest: vertical ? 96 : 112 + markRoom
    readonly property real tickLength: isCompact ? 28 : 45
    // An upright ruler stays beside its value, however wide its place is.
    readonly property real side: vertical ? Math.max(0, (width - 393) / 2) : 0
    readonly property real tickTop: atBottom ? height - tickLength - 20 : isCompact ? height - tickLength - ticks.numberHeight - markRoom - 6 : (height - tickLength) / 2

    implicitWidth: 353
    implicitHeight: vertical ? 320 : 240
    valueItem: value

    // Of a spin box, only the bare number would be said.
    Accessible.role: Accessible.EditableText
    Accessible.name: accessibleName
    Accessible.description: [valueText + " " + config.unitText, meaning].filter(part => part).join(", ")
    Accessible.onDescriptionChanged: if (activeFocus) ScreenReader.say(Accessible.description)
    Accessible.focusable: true
    Accessible.onIncreaseAction: stepBy(1)
    Accessible.onDecreaseAction: stepBy(-1)

    // A value that is typed shows for itself where the keys go.
    FocusRing { shown: root.visualFocus && !value.hasKeyboard; gap: root.vertical ? 8 : -4; radius: 16 }
    WheelTurn { z: 1; anchors.fill: parent; onTurned: notches => root.stepBy(notches) }

    RulerTicks {
        id: ticks
        readonly property real numberHeight: Math.ceil(font.pixelSize * 1.4)
        ruler: root
        x: root.side
        y: root.vertical ? 0 : root.tickTop
        width: root.vertical ? root.tickLength + 60 : root.width
        height: root.vertical ? root.height : root.tickLength + 4 + numberHeight
        tickLength: root.tickLength
        wholeColor: Theme.kit.gray9
        stepColor: Qt.alpha(root.titleLabelColor, 0.7)
        markColor: root.mainColor
        font: Typography.font("subheadline", 1, Theme.textGrowth)
    }
    AppText {
        readonly property real mark: root.width / 2 + (root.currentStep - root.position) * root.stepLength
        visible: root.currentStep >= 0 && !root.vertical
        x: Math.max(16, Math.min(root.width - width - 16, mark - width / 2))
        y: root.tickTop + root.tickLength + 7 + ticks.numberHeight
        text: root.config.titleLabel + " " + root.textAt(root.currentStep) + " " + root.config.unitText
        style: "footnoteEmphasized"
        color: root.mainColor
    }

    Rectangle {
        id: indicator
        x: root.vertical ? root.side : (root.width - width) / 2
        y: root.vertical ? (root.height - height) / 2 : root.tickTop - 8
        width: root.vertical ? root.tickLength + 16 : 4
        height: root.vertical ? 4 : root.tickLength + 16
        radius: 2
        color: root.mainColor
    }

    Item {
        x: root.vertical ? (root.width - width) / 2 + 24 : (root.width - width) / 2
        y: root.vertical ? (root.height - height) / 2 : root.tickTop - (root.isCompact ? 8 : 12) - height
        width: value.width
        height: value.height
        PickerValue {
            id: value
            ruler: root
            size: root.isCompact ? 32 : 56
        }
        AppText {
            anchors { left: value.right; leftMargin: 6; baseline: value.baseline }
            visible: !(value.showsTyped && value.hasUnit)
            text: root.config.unitText
            style: "title3"
            color: root.titleLabelColor
        }
    }
}
