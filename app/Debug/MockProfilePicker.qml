import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Debug
import Nomivo.Views

// Chooses a made-up person for the next start, or the user's own data.
NavPage {
    id: root

    readonly property MockProfilePickerViewModel picker: MockProfilePickerViewModel { }
    property string pending

    function ask(profileId) {
        pending = profileId
        question.open()
    }

    objectName: "mockProfiles"
    title: "Mock profile"
    flickable: flickable
    leading: CloseButton { }

    component Choice: PlainButton {
        id: choice
        property string profileId
        property string subtitle
        readonly property bool isRunning: TesterTools.mockProfile === profileId

        width: parent.width
        implicitHeight: texts.height + 24
        checkable: true
        Spoken.checked: isRunning
        Accessible.description: subtitle
        onClicked: {
            if (!isRunning)
                root.ask(profileId)
        }
        contentItem: Item {
            Column {
                id: texts
                x: 16
                y: 12
                width: parent.width - 64
                spacing: 2
                AppText { width: parent.width; text: choice.text; style: "bodyEmphasized"; wrapMode: Text.Wrap }
                AppText { width: parent.width; text: choice.subtitle; style: "subheadline"; color: Theme.text.secondary; wrapMode: Text.Wrap }
            }
            AppIcon {
                anchors { right: parent.right; rightMargin: 16; top: parent.top; topMargin: 12 }
                visible: choice.isRunning
                name: "checkmark"
                size: 22
                color: Theme.brand.brand500
            }
        }
        background: Item { FocusRing { anchors.margins: 4; shown: choice.visualFocus; radius: 12 } }
    }
    component Note: AppText {
        x: 4
        width: parent.width - 8
        style: "subheadline"
        color: Theme.text.tertiary
        wrapMode: Text.Wrap
    }

    ScrollPage {
        id: flickable
        anchors.fill: parent
        contentHeight: column.height + 32
        Column {
            id: column
            x: 16
            y: 8
            width: parent.width - 32
            spacing: 12
            CardSurface {
                width: parent.width
                height: own.height
                Choice { id: own; objectName: "realUser"; text: "Real user"; subtitle: "Your own data. Mock profiles never open nor modify it." }
            }
            Note { text: "A mock profile replaces all the app's data (meals, water, steps, activity, weight, goals) with a fake user built from a weekly recap scenario. You can log food, water or weight as usual; it's kept in memory only and resets at every launch." }
            Note { text: "Mock profiles"; style: "subheadline2" }
            CardSurface {
                width: parent.width
                height: rows.height
                Column {
                    id: rows
                    width: parent.width
                    Repeater {
                        model: root.picker.profiles
                        Choice {
                            required property var modelData
                            objectName: modelData.profileId
                            profileId: modelData.profileId
                            text: modelData.title
                            subtitle: modelData.subtitle
                        }
                    }
                }
            }
        }
    }
    PopupCard {
        id: question
        title: "Relaunch to apply"
        subtitle: "The app quits now; open it again to run on " + (root.pending || "the real user") + "."
        confirmButton: "Quit the app"
        dismissButton: "Cancel"
        destructive: true
        onConfirmed: {
            if (!root.picker.quitFor(root.pending))
                failure.open()
        }
    }
    PopupCard {
        id: failure
        title: "Not stored"
        subtitle: "The choice could not be written. The app goes on as it is."
        confirmButton: "OK"
    }
}
