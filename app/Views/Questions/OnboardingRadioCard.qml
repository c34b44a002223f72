import QtQuick
import QtQuick.Templates
import DesignSystem

// One answer of which only one can be chosen, as a card.
RadioButton {
    id: root

    // An OnboardingChoiceItem
    required property var item
    property bool isSelected: false
    property bool showsSelectionIndicator: false
    property color color: Theme.surface.elevatedCardBackground
    property bool scaledText: false
    // Return goes on to the next page; Space chooses.
    KeyboardHints.leavesReturn: true

    implicitHeight: Math.max(72, contentItem.implicitHeight + 32)
    leftPadding: 16
    rightPadding: 16
    text: item.title
    focusPolicy: Qt.StrongFocus
    Accessible.name: text
    Accessible.description: item.subtitle
    Spoken.checked: isSelected
    scale: down ? 0.98 : 1
    Behavior on scale { SpringMotion { response: 0.2; damping: 0.85 } }

    contentItem: AnswerFace { card: root }
    background: AnswerGround { card: root }
}
