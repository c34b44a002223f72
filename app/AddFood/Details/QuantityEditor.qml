import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Templates as T
import DesignSystem
import Nomivo.AddFood
import Nomivo.Views

// Chooses one of a food's servings and how much of it. Servings are those of a QuantityEditContext; what the owner
// sets later changes nothing. Every valid change is reported at once, and the check key confirms.
FocusScope {
    id: root
    objectName: "quantityEditor"

    required property var servings
    required property var serving
    required property real quantity
    // A digit that was typed before it was there
    property string firstDigit

    signal change(var serving, real quantity)
    signal confirm(var serving, real quantity, string spoken)

    readonly property int chosen: editor.servingNames.indexOf(editor.chosenName)

    focus: true
    implicitHeight: column.height

    Keys.onPressed: event => {
        event.accepted = true
        if (event.matches(StandardKey.SelectAll))
            editor.selectAll()
        else if (event.key === Qt.Key_Backspace || event.key === Qt.Key_Delete)
            editor.deleteLast()
        else if (event.key === Qt.Key_Return || event.key === Qt.Key_Enter) {
            if (!event.isAutoRepeat)
                editor.confirm()
        }
        else if (event.key === Qt.Key_Left)
            editor.selectServing(root.chosen - 1)
        else if (event.key === Qt.Key_Right)
            editor.selectServing(root.chosen + 1)
        else if (event.text >= "0" && event.text <= "9" && event.text.length === 1)
            editor.appendDigit(Number(event.text))
        else if (event.text === "," || event.text === ".")
            editor.appendSeparator(",")
        else if (event.text === "/")
            editor.appendSeparator("/")
        else if (event.key === Qt.Key_Space && field.activeFocus)
            editor.appendSeparator(" ")
        else if (!editor.appendFraction(event.text))
            event.accepted = event.text.toLowerCase() !== event.text.toUpperCase() && editor.appendLetter(event.text)
    }

    QuantityEditorViewModel {
        id: editor
        onQuantityChanged: (serving, quantity) => root.change(serving, quantity)
        onConfirmed: (serving, quantity) => root.confirm(serving, quantity, spokenText)
        Component.onCompleted: {
            start(root.servings, root.serving, root.quantity)
            if (root.firstDigit)
                appendDigit(Number(root.firstDigit))
        }
    }

    Column {
        id: column
        width: parent.width
        topPadding: 16
        bottomPadding: 16
        spacing: 12

        Rectangle {
            x: 16
            width: parent.width - 32
            height: 56
            radius: 16
            color: Theme.solid.label5
            border.width: field.activeFocus ? 2 : 0
            border.color: Theme.brand.brand500

            Item {
                id: field
                objectName: "amount"
                anchors {
                    left: parent.left
                    leftMargin: 16
                    right: unit.left
                    rightMargin: 8
                    top: parent.top
                    bottom: parent.bottom
                }
                focus: true
                activeFocusOnTab: true
                Accessible.role: Accessible.EditableText
                Accessible.name: qsTrId("quantity_title")
                Accessible.description: editor.spokenText
                Accessible.onDescriptionChanged: if (activeFocus) ScreenReader.say(Accessible.description)
                Accessible.focusable: true

                Rectangle {
                    anchors { fill: figure; leftMargin: -3; rightMargin: -3 }
                    visible: editor.isPristine
                    radius: 4
                    color: Theme.brand.brand500
                    opacity: 0.25
                }
                AppText {
                    id: figure
                    anchors.verticalCenter: parent.verticalCenter
                    text: editor.text
                    font: Typography.face("bold", 22 + Theme.textGrowth)
                }
                Rectangle {
                    anchors { left: figure.right; leftMargin: 1; verticalCenter: parent.verticalCenter }
                    visible: !editor.isPristine && field.activeFocus
                    width: 2
                    height: 24
                    radius: 1
                    color: Theme.brand.brand500
                    SequentialAnimation on opacity {
                        running: !editor.isPristine && !Motion.reduced
                        loops: Animation.Infinite
                        PropertyAction { value: 1 }
                        PauseAnimation { duration: 550 }
                        PropertyAction { value: 0 }
                        PauseAnimation { duration: 450 }
                    }
                }
            }
            AppText {
                id: unit
                anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
                width: Math.min(implicitWidth, parent.width - 140)
                text: editor.unitText
                style: "body"
                color: Theme.text.secondary
                elide: Text.ElideMiddle
                Accessible.ignored: true
            }
        }
        InputDoubt {
            x: 16
            width: parent.width - 32
            text: editor.question
        }
        Flickable {
            id: chips

            function reveal(chip) {
                const margin = 16 + 24
                const place = Math.min(chip.x - margin, Math.max(contentX, chip.x + chip.width + margin + 16 - width))
                contentX = Math.max(0, Math.min(place, contentWidth - width))
            }

            width: parent.width
            height: 40
            visible: editor.servingNames.length > 0
            contentWidth: names.width
            flickableDirection: Flickable.HorizontalFlick
            boundsBehavior: Flickable.DragOverBounds
            Accessible.role: Accessible.List
            Accessible.name: qsTrId("quantity_servings")
            Behavior on contentX {
                enabled: !chips.moving
                EaseMotion { time: 200 }
            }

            Row {
                id: names
                leftPadding: 16
                rightPadding: 16
                spacing: 8
                Repeater {
                    model: editor.servingNames
                    T.RadioButton {
                        id: chip

                        required property int index
                        required property string modelData
                        readonly property bool isChosen: modelData === editor.chosenName
                        readonly property bool isCurrent: index === Math.max(0, root.chosen)
                        objectName: "serving"
                        // What the arrows came to is chosen already: Return confirms the amount.
                        KeyboardHints.leavesReturn: true

                        implicitWidth: Math.min(label.implicitWidth, 240) + 32
                        implicitHeight: 40
                        text: modelData
                        focusPolicy: isCurrent ? Qt.TabFocus : Qt.NoFocus
                        opacity: down ? 0.6 : 1
                        Accessible.name: text
                        Spoken.checked: isChosen
                        onClicked: editor.selectServing(index)
                        onIsCurrentChanged: {
                            if (!isCurrent)
                                return
                            chips.reveal(chip)
                            const before = Window.activeFocusItem
                            if (before && before !== chip && before.parent === names)
                                forceActiveFocus(before.focusReason)
                        }

                        contentItem: Item {
                            AppText {
                                id: label
                                anchors.centerIn: parent
                                width: Math.min(implicitWidth, 240)
                                text: chip.text
                                style: "calloutEmphasized"
                                color: chip.isChosen ? Theme.text.contrast : Theme.text.primary
                                elide: Text.ElideRight
                            }
                        }
                        background: Rectangle {
                            radius: 20
                            color: chip.isChosen ? Theme.solid.label100 : Theme.solid.label5
                            FocusRing { shown: chip.visualFocus; gap: -4 }
                        }
                    }
                }
            }
            WheelHandler {
                acceptedDevices: PointerDevice.Mouse
                onWheel: event => chips.contentX = Math.max(0, Math.min(chips.contentX - event.angleDelta.y,
                                                                        chips.contentWidth - chips.width))
            }
        }
        QuantityKeypad {
            x: 8
            width: parent.width - 16
            padding: 8
            isConfirmEnabled: editor.canConfirm
            decimalPoint: editor.decimalPoint
            onDigit: value => editor.appendDigit(value)
            onDecimal: editor.appendSeparator(",")
            onFraction: editor.appendSeparator("/")
            onDeleteLast: editor.deleteLast()
            onConfirm: editor.confirm()
        }
    }
}
