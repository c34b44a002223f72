import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// One answer of which any number can be chosen, as a card.
AbstractButton {
    id: root

    // An OnboardingChoiceItem
    required property var item
    property bool isSelected: false
    readonly property bool showsSelectionIndicator: true
    property color color: Theme.surface.elevatedCardBackground
    property bool scaledText: false
    // Something to change about a chosen answer, as its time: a button of its own.
    property string detail
    // Return goes on to the next page; Space chooses.
    KeyboardHints.leavesReturn: true

    signal detailClicked()

    implicitHeight: Math.max(72, contentItem.implicitHeight + 32)
    leftPadding: 16
    rightPadding: 16
    text: item.title
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    Accessible.description: item.subtitle
    checkable: true
    Spoken.checked: isSelected
    scale: down ? 0.98 : 1
    Behavior on scale { SpringMotion { response: 0.2; damping: 0.85 } }

    contentItem: AnswerFace { card: root }
    background: AnswerGround { card: root }
}
