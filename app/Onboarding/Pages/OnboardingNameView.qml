import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// Asks for the first name.
OnboardingStep {
    id: root

    readonly property string name: field.text.trim()
    property alias typed: field.text

    answer: "typed"
    bottomBar: ContinueButton {
        enabled: root.name && !field.inputMethodComposing
        onClicked: root.next(root.coordinator.setName(root.name))
    }

    OnboardingHeader { title: qsTrId("onboarding.name.title"); isBeside: root.isWide }
    Spacer { visible: !root.isWide }
    TextField {
        id: field
        objectName: "name"
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        focus: true
        KeyboardHints.staysInEditing: true
        // Beside its question it looks like an answer; below it there is nothing else to see.
        Layout.preferredHeight: root.isWide ? 96 : implicitHeight
        background: RoundedBox {
            visible: root.isWide
            radius: 24
            color: Theme.surface.elevatedCardBackground
            borderWidth: 1
            borderColor: Theme.brand.brand500
        }
        font: Typography.face("bold", 32)
        color: Theme.text.primary
        selectionColor: Theme.brand.brand500
        selectedTextColor: Theme.text.contrast
        horizontalAlignment: TextInput.AlignHCenter
        selectByMouse: true
        inputMethodHints: Qt.ImhNoPredictiveText
        EnterKey.type: Qt.EnterKeyNext
        Accessible.name: qsTrId("onboarding.name.placeholder")
        TextMenu { }
        // In front of the hint while there is nothing else.
        cursorDelegate: Rectangle {
            id: caret
            width: 2
            visible: field.cursorVisible
            color: Theme.brand.brand500
            transform: Translate { x: hint.visible ? -hint.width / 2 - 4 : 0 }
            SequentialAnimation on opacity {
                running: caret.visible && !Motion.reduced
                loops: Animation.Infinite
                PropertyAction { value: 1 }
                PauseAnimation { duration: 550 }
                PropertyAction { value: 0 }
                PauseAnimation { duration: 450 }
            }
        }

        // The field's own one goes as soon as the keyboard is there.
        AppText {
            id: hint
            anchors.centerIn: parent
            visible: !field.text && !field.preeditText
            text: qsTrId("onboarding.name.placeholder")
            font: field.font
            color: Theme.solid.neutral600
            opacity: 0.8
        }
    }
    Spacer { visible: !root.isWide }
}
