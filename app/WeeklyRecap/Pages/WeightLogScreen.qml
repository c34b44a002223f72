import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// Asks for a fresh weigh-in. The player has the button that logs it.
RecapPage {
    id: root

    readonly property weighInFigures figures: RecapFigures.weighIn(store.context)
    // The ruler keeps its place while a weigh-in is stored.
    property weighInFigures first
    property real chosen: first.start
    // There the ruler stands right below the title.
    readonly property bool isLow: WindowPosture.low

    bottomRoom: 150
    takesKeyboard: true
    Component.onCompleted: first = figures
    // Back here, the ruler stands at what was logged meanwhile.
    onCurrentChanged: {
        if (!current || first.start === figures.start && first.last === figures.last)
            return
        first = figures
        chosen = first.start
    }
    Keys.onPressed: event => {
        event.accepted = true
        const isOn = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key) && !event.isAutoRepeat
        if (event.text >= "0" && event.text <= "9")
            ruler.typingStarted(event.text)
        else if (event.matches(StandardKey.Paste))
            ruler.pasted()
        else if (isOn && chosen !== first.start && store.choices.hasWeight)
            Storing.succeeded(store.submitWeight())
        else
            event.accepted = false
    }
    Shortcut { sequence: "Left"; enabled: root.current; onActivated: ruler.stepBy(-1) }
    Shortcut { sequence: "Right"; enabled: root.current; onActivated: ruler.stepBy(1) }
    onEntered: draft()

    // Without a former weigh-in there is nothing to log until something is chosen; and nothing while what is typed is no
    // weight.
    function draft() {
        const isChosen = first.isKnown || chosen !== first.start
        store.draftWeight(ruler.isReady && isChosen ? first.kilograms(chosen) : 0)
    }

    Spacer { visible: root.isWide }
    AppIcon {
        visible: !root.isLow
        Layout.alignment: Qt.AlignHCenter
        Layout.topMargin: 30
        name: "figure.stand"
        size: 34
        color: Theme.brand.brand500
    }
    RecapText { visible: !root.isLow; Layout.topMargin: 8; text: qsTrId("recap.weightLog.heading"); face: "semiBold"; size: 16; color: Theme.text.tertiary }
    RecapText { text: qsTrId("recap.weightLog.title"); face: "bold"; size: 25 }
    Spacer { minimum: 8; Layout.maximumHeight: 56 }
    RecapText { visible: !root.isLow; opacity: ruler.tellsLimits ? 0 : 1; text: root.first.last; size: 14; color: Theme.text.tertiary }
    RulerPicker {
        id: ruler
        objectName: "weightRuler"
        Layout.fillWidth: true
        Layout.topMargin: 13 // for the frame around a typed weight
        Layout.preferredHeight: root.isLow ? lowest : 230
        config: root.first.ruler
        accessibleName: qsTrId("recap.weightLog.heading")
        onIsReadyChanged: root.draft()
        onValueSelected: value => {
            if (value === root.chosen)
                return
            root.chosen = value
            root.draft()
            RecapFeel.click()
        }
    }
    Spacer { minimum: 8; Layout.maximumHeight: 40 }
    Item {
        Layout.fillWidth: true
        Layout.leftMargin: 20
        Layout.rightMargin: 20
        implicitHeight: Math.max(why.implicitHeight, asking.implicitHeight)
        readonly property bool asks: root.store.choices.asksAboutWeight
        onAsksChanged: {
            SheetStack.renew()
            if (asks)
                ScreenReader.say(root.first.question(root.chosen))
        }
        property real shown: asks ? 1 : 0
        Behavior on shown { SpringMotion { response: 0.35 } }

        RecapText {
            id: why
            width: parent.width
            text: qsTrId("recap.weightLog.why")
            color: Theme.text.secondary
            opacity: 1 - parent.shown
        }
        RoundedBox {
            id: asking
            width: parent.width
            implicitHeight: question.implicitHeight + 28
            visible: parent.shown > 0
            opacity: parent.shown
            y: 20 * (1 - parent.shown)
            radius: 18
            color: Theme.orange.orange100
            borderWidth: 1
            borderColor: Qt.alpha(Theme.orange.orange900, 0.3)
            ColumnLayout {
                id: question
                anchors { fill: parent; margins: 14 }
                spacing: 10
                RecapText {
                    text: root.first.question(root.chosen)
                    size: 14.5
                    horizontalAlignment: Text.AlignLeft
                }
                RowLayout {
                    spacing: 8
                    RecapButton {
                        quiet: true
                        text: qsTrId("recap.weightLog.edit")
                        onClicked: root.store.editWeight()
                    }
                    RecapButton {
                        objectName: "confirmWeight"
                        text: qsTrId("recap.weightLog.confirm")
                        onClicked: Storing.succeeded(root.store.submitWeight())
                    }
                }
            }
        }
    }
    Spacer { minimum: 8 }
}
