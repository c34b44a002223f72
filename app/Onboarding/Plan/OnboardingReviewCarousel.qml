import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import Nomivo.Onboarding

// What users said, or what is good to know, one at a time and from edge to edge.
Item {
    id: root

    property list<onboardingReview> reviews: OnboardingReviews.all
    property alias currentIndex: pager.currentIndex

    implicitHeight: pager.height + 28

    ListView {
        id: pager
        y: Math.max(0, root.height - root.implicitHeight) // at the foot
        width: parent.width
        height: Math.max(140, tallest)
        property real tallest: 0
        orientation: ListView.Horizontal
        snapMode: ListView.SnapOneItem
        highlightRangeMode: ListView.StrictlyEnforceRange
        highlightMoveDuration: Motion.reduced ? 0 : 350
        boundsBehavior: Flickable.StopAtBounds
        activeFocusOnTab: true
        cacheBuffer: width * root.reviews.length
        model: root.reviews
        Keys.onLeftPressed: decrementCurrentIndex()
        Keys.onRightPressed: incrementCurrentIndex()
        Accessible.role: Accessible.List
        Accessible.name: root.reviews[currentIndex] ? root.reviews[currentIndex].title + ". " + root.reviews[currentIndex].body : ""

        delegate: Item {
            id: cell
            required property onboardingReview modelData
            width: pager.width
            height: pager.height
            // The others stand beside the column, where nothing may be seen of them.
            opacity: Math.max(0, 1 - 1.5 * Math.abs(x - pager.contentX) / width)
            CardSurface {
                x: 16
                y: 4
                width: parent.width - 32
                height: parent.height - 16
                FocusRing { shown: pager.activeFocus && cell.ListView.isCurrentItem; gap: -2 }
                Column {
                    id: column
                    x: 16
                    y: 16
                    width: parent.width - 32
                    spacing: 10
                    onHeightChanged: pager.tallest = Math.max(pager.tallest, height + 48)
                    Row {
                        visible: cell.modelData.stars > 0
                        spacing: 2
                        Repeater {
                            model: cell.modelData.stars
                            AppIcon { name: "star.fill"; size: 15; color: Theme.default.orange2 }
                        }
                    }
                    Row {
                        visible: cell.modelData.symbol
                        spacing: 6
                        AppIcon { name: cell.modelData.symbol; size: 18; color: Theme.brand.brand500 }
                        AppText { text: qsTrId("onboarding.notes.label"); style: "calloutEmphasized"; color: Theme.brand.brand500 }
                    }
                    AppText { width: parent.width; text: cell.modelData.title; style: "headline"; wrapMode: Text.Wrap }
                    AppText { width: parent.width; text: cell.modelData.body; style: "callout"; color: Theme.solid.neutral700; wrapMode: Text.Wrap }
                    AppText { width: parent.width; visible: text; text: cell.modelData.author; style: "callout"; color: Theme.solid.neutral600; wrapMode: Text.Wrap }
                }
            }
        }
    }
    Row {
        anchors { horizontalCenter: parent.horizontalCenter; top: pager.bottom; topMargin: 16 }
        spacing: 8
        Repeater {
            model: root.reviews.length
            Rectangle {
                required property int index
                width: 8
                height: 8
                radius: 4
                color: Theme.text.primary
                opacity: index === root.currentIndex ? 1 : 0.3
                TapHandler { margin: 8; onTapped: pager.currentIndex = parent.index }
            }
        }
    }
}
