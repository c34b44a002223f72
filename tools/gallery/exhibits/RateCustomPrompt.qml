import QtQuick
import DesignSystem
import TovuKoviUIKit
import TovuRate

// As RateDefaultPrompt, with a question of the caller's own over the window or in a sheet. It answers through the
// presenter:
//
//     RateCustomPrompt {
//         presenter: rating
//         question: AppButton { text: "I like it"; onClicked: rating.answerPositive() }
//     }
Item {
    id: root

    enum Style { Overlay, Sheet }

    required property RatePresenter presenter
    property int style: RateCustomPrompt.Overlay
    property Component question

    readonly property bool isAsking: presenter.presentedRatingView === RatePresenter.PrePrompt

    anchors.fill: parent

    Connections {
        target: root.presenter
        function onPresentedRatingViewChanged() {
            if (root.presenter.presentedRatingView === RatePresenter.SystemPrompt)
                stars.open()
            if (root.style !== RateCustomPrompt.Sheet)
                return
            if (root.isAsking)
                sheet.open()
            else
                sheet.close()
        }
    }
    Loader {
        anchors.centerIn: parent
        readonly property bool isShown: root.isAsking && root.style === RateCustomPrompt.Overlay
        active: isShown || opacity > 0
        opacity: isShown ? 1 : 0
        sourceComponent: root.question
        Behavior on opacity { EaseMotion { time: 200 } }
    }
    Sheet {
        id: sheet
        kind: Sheet.Fitted
        onDismissed: if (root.isAsking) root.presenter.dismiss()
        Loader { sourceComponent: root.question }
    }
    RateStars { id: stars; presenter: root.presenter }
}
