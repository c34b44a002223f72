import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// Asks what somebody ate, in their own words.
NavPage {
    id: root
    objectName: "describeFood"

    property string prompt: qsTrId("ex. Roasted chicken, 1 avocado, 100g of sweet potato, half of a banana")
    readonly property string description: editor.text.trim()

    signal submit(string text)

    function finish() {
        if (!description)
            return
        editor.forceActiveFocus(Qt.OtherFocusReason) // for whoever comes back to change it
        submit(description)
    }

    SheetStack.isDismissable: StackView.status !== StackView.Active || !description
    SheetStack.onRefused: discarding.open()

    backgroundColor: Theme.background.primary
    leading: CloseButton { asks: true }

    Item {
        anchors.fill: parent
        implicitHeight: title.y + title.height + editor.implicitHeight + done.height + 48

        AppText {
            id: title
            x: 16
            y: 8
            width: parent.width - 32
            text: qsTrId("What do you eat?")
            style: "title3Emphasized"
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        ScrollView {
            Accessible.ignored: true
            focus: true
            anchors { top: title.bottom; topMargin: 16; left: parent.left; right: parent.right; bottom: done.top; bottomMargin: 16 }
            contentWidth: availableWidth

            TextArea {
                id: editor
                objectName: "description"
                focus: true
                leftPadding: 16
                rightPadding: 16
                topPadding: 0
                bottomPadding: 0
                // Six lines are free from the start.
                implicitHeight: Math.max(contentHeight, 6 * lines.height)
                font: Typography.font("title3", 1, Theme.textGrowth)
                color: Theme.text.primary
                selectionColor: Theme.brand.brand500
                selectedTextColor: Theme.text.contrast
                selectByMouse: true
                wrapMode: TextEdit.Wrap
                textFormat: TextEdit.PlainText
                background: null
                // Its description would be taken for a placeholder, and let go.
                Accessible.name: title.text + " " + root.prompt
                // Enter goes on, with Shift it begins a new line.
                Keys.onReturnPressed: event => {
                    event.accepted = !(event.modifiers & Qt.ShiftModifier)
                    if (event.accepted)
                        root.finish()
                }
                Keys.onEnterPressed: root.finish()
                // A tab is no part of a meal.
                Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)
                TextMenu { }
                FontMetrics { id: lines; font: editor.font }
                AppText {
                    x: 16
                    width: parent.width - 32
                    visible: editor.length === 0 && !editor.preeditText
                    text: root.prompt
                    style: "title3"
                    color: Theme.text.secondary
                    wrapMode: Text.Wrap
                }
            }
        }
        AppButton {
            id: done
            objectName: "continue"
            anchors { bottom: parent.bottom; bottomMargin: 16 }
            x: 16
            width: parent.width - 32
            text: qsTrId("Continue")
            enabled: root.description.length > 0
            onClicked: root.finish()
        }
    }
    DiscardFoodCard {
        id: discarding
        title: qsTrId("discard.description")
        subtitle: qsTrId("discard.description.text")
        onConfirmed: root.SheetStack.dismiss()
    }
}
