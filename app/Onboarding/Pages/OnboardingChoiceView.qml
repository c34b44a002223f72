import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// A question with its answers as cards. One of them is chosen, or any number.
OnboardingStep {
    id: root

    readonly property onboardingChoiceQuestion question: coordinator.question(page)
    property var selection: question.selection
    // Where the keyboard begins: on what was chosen before.
    readonly property int beginning: selection[0] ?? 0
    readonly property bool saysNone: selection.length === 0 && question.emptySelectionTitle
    readonly property bool isReminders: page === OnboardingCoordinatorViewModel.Reminders

    function toggle(index) {
        if (!question.isMultiSelect)
            selection = [index]
        else if (selection.includes(index))
            selection = selection.filter(other => other !== index)
        else
            selection = selection.concat(index)
    }
    function goOn() { next(coordinator.answer(page, selection)) }
    // As in any list; where one answer is chosen, it goes along.
    function move(by) {
        for (let i = 0; i < cards.count; ++i) {
            const next = cards.itemAt(i + by)
            if (!cards.itemAt(i).activeFocus || !next)
                continue
            next.forceActiveFocus(Qt.TabFocusReason)
            if (!question.isMultiSelect)
                toggle(i + by)
            return
        }
    }

    answer: "selection"
    isUnanswered: saysNone
    bottomMargin: 24
    mainButton: isReminders ? footer.item?.turnOn ?? null : button
    bottomBar: [
        ContinueButton {
            id: button
            visible: !root.isReminders
            // Only the way past a question without an answer may be a small one.
            width: root.question.isContinueButtonFullWidth || !root.saysNone ? parent.width : implicitWidth + 32
            text: root.saysNone ? root.question.emptySelectionTitle : qsTrId("onboarding.common.continue")
            symbol: root.saysNone ? "chevron.right" : ""
            symbolTrails: true
            enabled: root.selection.length > 0 || root.saysNone
            onClicked: root.goOn()
        },
        Loader {
            id: footer
            width: parent.width
            active: root.isReminders
            visible: active
            sourceComponent: OnboardingRemindersFooter {
                coordinator: root.coordinator
                selection: root.selection
            }
        }
    ]

    lead: header
    StagedStack {
        id: header
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        OnboardingHeader {
            width: parent.width
            title: root.question.title
            subtitle: root.question.subtitle
            isBeside: root.isWide
        }
    }
    StagedStack {
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        Layout.topMargin: root.isWide ? 0 : 32
        startDelay: 0.1
        Column {
            width: parent.width
            spacing: 8
            Repeater {
                id: cards
                model: root.question.items
                delegate: root.question.isMultiSelect ? oneOfMany : theOne
            }
        }
    }
    Spacer { visible: !root.isWide }
    Component {
        id: theOne
        OnboardingRadioCard {
            required property int index
            required property var modelData
            objectName: "answer" + index
            width: parent?.width ?? 0
            item: modelData
            isSelected: root.selection.includes(index)
            Component.onCompleted: focus = index === root.beginning
            onClicked: root.toggle(index)
            Keys.onUpPressed: root.move(-1)
            Keys.onDownPressed: root.move(1)
        }
    }
    Component {
        id: oneOfMany
        OnboardingChoiceCard {
            required property int index
            required property var modelData
            objectName: "answer" + index
            width: parent?.width ?? 0
            item: modelData
            isSelected: root.selection.includes(index)
            Component.onCompleted: focus = index === root.beginning
            onClicked: root.toggle(index)
            Keys.onUpPressed: root.move(-1)
            Keys.onDownPressed: root.move(1)
        }
    }
}
