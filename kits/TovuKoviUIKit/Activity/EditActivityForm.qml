import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuCalendarUI
import TovuKoviUIKit

// When, how long and how far: the figures of one workout, and what went wrong with storing them.
Flickable {
    id: root

    required property EditActivityViewModel viewModel
    // Below the figures
    default property alias buttons: buttonColumn.data
    readonly property bool editing: viewModel.editingMode

    signal accepted()

    Keys.onEscapePressed: event => {
        event.accepted = picker.isOpen
        picker.isOpen = false
    }

    function begin() {
        durationRow.edit()
    }

    implicitHeight: column.height + column.y + 24
    contentHeight: implicitHeight
    boundsBehavior: Flickable.DragOverBounds
    interactive: contentHeight > height
    clip: interactive

    component Line: AbstractButton {
        id: line

        property bool separated: true

        width: parent.width
        implicitHeight: 56
        leftPadding: 16
        rightPadding: 16
        enabled: root.editing
        Accessible.name: text

        background: Item {
            AppText {
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                text: line.text
                style: "bodyLarge"
                color: Theme.kit.gray9
            }
            Hairline {
                x: 16
                width: parent.width - 16
                visible: line.separated
                color: Theme.border.separator
            }
            FocusRing { shown: line.visualFocus; radius: 14; gap: -3 }
        }
    }
    // A number with its unit; a click anywhere on the line edits it.
    component Amount: Line {
        id: amount

        property string value
        property string unit
        property var characters

        signal edited(string value)

        function edit() {
            field.forceActiveFocus(Qt.OtherFocusReason)
            field.selectAll()
        }

        focusPolicy: Qt.NoFocus
        Accessible.ignored: true
        onClicked: edit()
        contentItem: Item {
            TextField {
                id: field
                anchors { right: unitText.left; rightMargin: 6; verticalCenter: parent.verticalCenter }
                width: 120
                padding: 6
                text: amount.value
                placeholderText: root.editing ? "0" : ""
                font: Typography.font("title3", 1, Theme.textGrowth)
                color: Theme.text.primary
                placeholderTextColor: Theme.text.quaternary
                selectionColor: Theme.brand.brand500
                selectedTextColor: Theme.text.contrast
                selectByMouse: true
                horizontalAlignment: TextInput.AlignRight
                maximumLength: 8
                validator: FiguresValidator { }
                inputMethodHints: Qt.ImhFormattedNumbersOnly
                TextMenu { }
                Accessible.name: amount.text
                Accessible.description: amount.unit
                background: Rectangle {
                    radius: 10
                    color: Theme.brand.brand100
                    visible: field.activeFocus
                }
                onTextEdited: amount.edited(text)
                onAccepted: root.accepted()
            }
            AppText {
                id: unitText
                anchors { right: parent.right; baseline: field.baseline }
                width: 28
                text: amount.unit
                style: "callout"
                color: Theme.text.tertiary
            }
        }
    }

    Column {
        id: column
        x: 16
        y: 8
        width: root.width - 32
        spacing: 16

        RoundedBox {
            width: parent.width
            height: lines.height
            radius: 16
            color: Theme.background.elevatedSecondary

            Column {
                id: lines
                width: parent.width

                Line {
                    id: dateLine
                    objectName: "date"
                    text: qsTrId("common.date")
                    separated: false
                    focusPolicy: Qt.StrongFocus
                    Accessible.description: root.viewModel.figures.displayDate
                    onClicked: {
                        if (!activeFocus)
                            forceActiveFocus(Qt.OtherFocusReason)
                        picker.isOpen = !picker.isOpen
                    }
                    contentItem: Item {
                        AppText {
                            anchors { right: chevron.left; rightMargin: 12; verticalCenter: parent.verticalCenter }
                            text: root.viewModel.figures.displayDate
                            style: "bodyLargeEmphasized"
                            color: picker.isOpen ? Theme.brand.brand500 : Theme.text.primary
                        }
                        AppIcon {
                            id: chevron
                            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                            width: 28
                            visible: root.editing
                            name: "chevron.down"
                            size: 20
                            color: Theme.text.quaternary
                            rotation: picker.isOpen ? 180 : 0
                            Behavior on rotation { NumberAnimation { duration: Motion.reduced ? 0 : 200 } }
                        }
                    }
                }
                Item {
                    id: picker
                    property bool isOpen: false

                    width: parent.width
                    height: isOpen ? calendar.height + 8 : 0
                    visible: height > 0
                    clip: true
                    Behavior on height { NumberAnimation { duration: Motion.reduced ? 0 : 200; easing.type: Easing.OutCubic } }
                    DatePicker {
                        id: calendar
                        width: parent.width
                        day: root.viewModel.day
                        onPicked: day => {
                            root.viewModel.day = day
                            picker.isOpen = false
                            root.begin() // where Return saves
                        }
                    }
                }
                Amount {
                    id: durationRow
                    objectName: "duration"
                    text: qsTrId("common.duration")
                    value: root.viewModel.duration
                    unit: qsTrId("activity.duration.unit")
                    onEdited: value => root.viewModel.duration = value
                }
                Amount {
                    visible: root.viewModel.figures.hasDistance && (root.editing || root.viewModel.distance)
                    text: qsTrId("common.distance")
                    value: root.viewModel.distance
                    unit: root.viewModel.figures.distanceUnit
                    onEdited: value => root.viewModel.distance = value
                }
            }
        }
        AppText {
            width: parent.width
            visible: text
            text: root.viewModel.problem
            style: "callout"
            color: Theme.semantic.status.critical
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
            onTextChanged: text => ScreenReader.say(text)
        }
        Column {
            id: buttonColumn
            width: parent.width
            spacing: 12
        }
    }
}
