import QtQuick
import TovuKoviUIKit
import TovuRate

// Shows over the whole window what its presenter is asked for: the question, then the stars.
Item {
    id: root

    required property RatePresenter presenter

    Connections {
        target: root.presenter
        function onPresentedRatingViewChanged() {
            const view = root.presenter.presentedRatingView
            if (view === RatePresenter.PrePrompt)
                question.open()
            else if (view === RatePresenter.SystemPrompt)
                stars.open()
        }
    }

    PopupCard {
        id: question
        objectName: "rateQuestion"
        title: qsTrId("Do you like this app?")
        confirmButton: qsTrId("Yes")
        dismissButton: qsTrId("No")
        onConfirmed: root.presenter.answerPositive()
        onDismissed: root.presenter.answerNegative()
        // Neither yes nor no.
        onClosed: if (root.presenter.presentedRatingView === RatePresenter.PrePrompt) root.presenter.dismiss()
    }

    RateStars { id: stars; presenter: root.presenter }
}
