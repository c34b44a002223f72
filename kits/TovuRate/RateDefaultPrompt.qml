import QtQuick
import DesignSystem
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

    PopupCard {
        id: stars

        readonly property int given: root.presenter.stars

        objectName: "rateStars"
        title: given > 0 ? qsTrId("rate.thanks") : qsTrId("rate.title")
        subtitle: given > 0 && confirmButton ? qsTrId("rate.review.text") : qsTrId("rate.text")
        confirmButton: given > 0 && root.presenter.hasStore ? qsTrId("rate.review") : ""
        dismissButton: given > 0 ? qsTrId("rate.done") : qsTrId("rate.notNow")
        onConfirmed: RatePresenter.openStore()
        onClosed: root.presenter.dismiss()
        content: Item {
            implicitHeight: 64
            Row {
                anchors.centerIn: parent
                Repeater {
                    model: 5
                    PlainButton {
                        id: star
                        required property int index
                        readonly property bool lit: index < stars.given
                        objectName: "star" + (index + 1)
                        text: qsTrId("rate.stars", index + 1)
                        implicitWidth: 48
                        implicitHeight: 48
                        scale: down ? 0.9 : 1
                        onClicked: root.presenter.stars = index + 1
                        contentItem: Item {
                            AppIcon {
                                anchors.centerIn: parent
                                name: star.lit ? "star.fill" : "star"
                                size: 36
                                color: star.lit ? Theme.brand.brand500 : Theme.text.tertiary
                            }
                        }
                        background: FocusRing { shown: star.visualFocus }
                    }
                }
            }
        }
    }
}
