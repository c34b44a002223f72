import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Exhibits
import TovuKoviUIKit

// Asks one question with large answers, in the settings or while somebody is welcomed. One answer is taken at once,
// several with the button below.
NavPage {
    id: root

    required property KoviOnboardingStep step
    property bool isOnboarding: false
    // Places of the chosen options
    property var selected: []
    readonly property bool isMultiple: step.allowsMultipleSelection

    signal answered(var options)
    signal skipped()
    signal back()

    function select(index) {
        if (!isMultiple) {
            selected = [index]
            pause.restart()
        } else if (step.options[index].isUnselectable) {
            selected = [index]
        } else {
            const others = selected.filter(i => i !== index && !step.options[i].isUnselectable)
            selected = selected.includes(index) ? others : others.concat(index)
        }
    }
    function confirm() {
        const options = step.options.filter((option, index) => selected.includes(index))
        const isSaved = step.type !== "gender" || ProfileAnswers.saveGender(options.length ? options[0].value : "")
        failure.visible = !isSaved
        if (isSaved)
            answered(options)
    }

    backgroundColor: Theme.kit.gray2
    leading: NavigationButton {
        objectName: "back"
        symbol: "Common/back-ico"
        text: qsTrId("common_action_back")
        onClicked: root.back()
    }
    trailing: [
        NavigationTextButton { objectName: "skip"; visible: root.step.showSkip; text: qsTrId("common.skip"); onClicked: root.skipped() },
        CloseButton { visible: !root.isOnboarding }
    ]
    // A question that somebody comes back to while being welcomed begins unanswered.
    StackView.onActivating: {
        if (isOnboarding && !isMultiple)
            selected = []
    }
    Component.onCompleted: {
        if (isMultiple || !isOnboarding)
            selected = step.options.map((option, index) => option.isPreselected ? index : -1).filter(index => index >= 0)
    }

    // The chosen answer is seen before the page goes.
    Timer { id: pause; interval: 100; onTriggered: root.confirm() }

    Flickable {
        anchors { fill: parent; bottomMargin: root.isMultiple ? 88 : 0 }
        contentHeight: column.height
        clip: true
        boundsBehavior: Flickable.StopAtBounds
        ScrollBar.vertical: PageScrollBar { }

        Column {
            id: column
            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(540, parent.width - 32)
            topPadding: root.isOnboarding ? 0 : WindowPosture.small || WindowPosture.medium ? 16 : 48
            bottomPadding: 20
            spacing: 10

            AppText {
                width: parent.width
                text: root.step.title
                style: "title2Emphasized"
                color: Theme.kit.gray9
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
                Accessible.role: Accessible.Heading
            }
            AppText {
                width: parent.width
                visible: text
                text: root.step.subtitle
                color: Theme.kit.gray7
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            Item { width: 1; height: 12 }
            Repeater {
                model: root.step.options
                SettingsGenericAnswerButton {
                    required property int index
                    required property var modelData
                    objectName: "answer" + index
                    width: column.width
                    text: modelData.title
                    subtitle: modelData.subtitle || ""
                    picto: modelData.picto || ""
                    iconTitle: modelData.iconTitle || ""
                    iconSubtitle: modelData.iconSubtitle || ""
                    selectable: root.isMultiple
                    isSelected: root.selected.includes(index)
                    onClicked: root.select(index)
                }
            }
            AppText {
                id: failure
                objectName: "failure"
                width: parent.width
                visible: false
                text: qsTrId("common_write_failed")
                color: Theme.semantic.status.critical
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
        }
    }
    ConfirmShapeButton {
        objectName: "confirm"
        anchors { bottom: parent.bottom; bottomMargin: 20; horizontalCenter: parent.horizontalCenter }
        width: column.width
        visible: root.isMultiple
        text: root.isOnboarding ? qsTrId("common.next") : qsTrId("common.done")
        onClicked: root.confirm()
    }
}
