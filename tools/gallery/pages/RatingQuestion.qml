import QtQuick
import DesignSystem
import Exhibits
import TovuKoviUIKit
import TovuRate

// A question of the caller's own before the stars.
Item {
    id: root

    implicitHeight: 740

    Column {
        width: parent.width
        spacing: 12
        AppButton { width: parent.width; text: "Ask over the window"; onClicked: root.ask(RateCustomPrompt.Overlay) }
        AppButton { width: parent.width; text: "Ask in a sheet"; onClicked: root.ask(RateCustomPrompt.Sheet) }
    }
    function ask(style) {
        prompt.style = style
        rating.attemptDisplay("gallery", true)
    }

    RatePresenter { id: rating }
    RateCustomPrompt {
        id: prompt
        presenter: rating
        question: CardSurface {
            implicitWidth: 320
            implicitHeight: answers.height + 48
            Column {
                id: answers
                x: 24
                y: 24
                width: parent.width - 48
                spacing: 12
                AppText { width: parent.width; text: "Is Nomivo a help at your table?"; style: "title3"; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
                AppButton { width: parent.width; text: "It is"; onClicked: rating.answerPositive() }
                AppButton { width: parent.width; text: "Not yet"; variant: "primaryBlue"; onClicked: rating.answerNegative() }
            }
        }
    }
    Component.onCompleted: ask(RateCustomPrompt.Overlay)
}
