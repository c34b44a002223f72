import QtQuick
import DesignSystem
import TovuKoviUIKit
import TovuRate

// Takes one to five stars, and leads to where others read a review.
PopupCard {
    id: root

    required property RatePresenter presenter
    readonly property int given: presenter.stars

    objectName: "rateStars"
    title: given > 0 ? qsTrId("rate.thanks") : qsTrId("rate.title")
    subtitle: given > 0 && confirmButton ? qsTrId("rate.review.text") : qsTrId("rate.text")
    confirmButton: given > 0 && root.presenter.hasStore ? qsTrId("rate.review") : ""
    dismissButton: given > 0 ? qsTrId("rate.done") : qsTrId("rate.notNow")
    onConfirmed: root.presenter.openStore()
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
                    readonly property bool lit: index < root.given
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
