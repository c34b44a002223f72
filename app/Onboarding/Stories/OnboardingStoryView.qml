import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// The pages of a story, one beside the other. Arrows, swipes and the two buttons turn them.
FocusScope {
    id: root

    required property onboardingStory story
    readonly property int pageIndex: pager.currentIndex
    readonly property bool isFirst: pageIndex === 0
    readonly property bool isLast: pageIndex === story.pages.length - 1

    function back() { if (!isFirst) pager.decrementCurrentIndex() }
    function next() {
        if (isLast)
            SheetStack.dismiss()
        else
            pager.incrementCurrentIndex()
    }

    focus: true
    Keys.onLeftPressed: back()
    Keys.onRightPressed: if (!isLast) next()
    Keys.onReturnPressed: event => { if (!event.isAutoRepeat) next() }
    Keys.onEnterPressed: event => { if (!event.isAutoRepeat) next() }

    IconButton {
        id: closeButton
        objectName: "closeStory"
        x: 16
        y: 14
        symbol: "xmark"
        text: qsTrId("common_action_close")
        onClicked: root.SheetStack.dismiss()
    }
    FittingText {
        anchors { left: closeButton.right; right: parent.right; rightMargin: closeButton.width + 16; verticalCenter: closeButton.verticalCenter }
        text: root.story.title
        style: "headline"
        minimumPixelSize: 13
        horizontalAlignment: Text.AlignHCenter
    }
    Row {
        id: progress
        x: 16
        anchors { top: closeButton.bottom; topMargin: 12 }
        width: parent.width - 32
        spacing: 4
        Accessible.role: Accessible.ProgressBar
        Accessible.name: qsTrId("onboarding.common.step").arg(root.pageIndex + 1).arg(root.story.pages.length)
        Repeater {
            model: root.story.pages.length
            Rectangle {
                id: segment
                required property int index
                width: (progress.width - 4 * (root.story.pages.length - 1)) / root.story.pages.length
                height: 4
                radius: 2
                color: Theme.surface.neutral300
                Rectangle {
                    readonly property bool isRead: segment.index <= root.pageIndex
                    width: isRead ? parent.width : 0
                    height: 4
                    radius: 2
                    opacity: isRead ? 1 : 0
                    color: Theme.text.primary
                    Behavior on width { EaseMotion { time: 200 } }
                    Behavior on opacity { EaseMotion { time: 200 } }
                }
            }
        }
    }
    ListView {
        id: pager
        anchors { top: progress.bottom; topMargin: 16; bottom: parent.bottom }
        width: parent.width
        clip: true
        orientation: ListView.Horizontal
        snapMode: ListView.SnapOneItem
        highlightRangeMode: ListView.StrictlyEnforceRange
        highlightMoveDuration: Motion.reduced ? 0 : 250
        boundsBehavior: Flickable.StopAtBounds
        keyNavigationEnabled: false
        cacheBuffer: Math.max(0, width)
        model: root.story.pages
        delegate: Flickable {
            id: sheet
            required property onboardingStoryPage modelData
            required property int index
            width: pager.width
            height: pager.height
            contentWidth: width
            contentHeight: page.y + page.height + 108
            boundsBehavior: Flickable.StopAtBounds
            StoryPageView {
                id: page
                x: 16
                y: 8
                width: sheet.width - 32
                page: sheet.modelData
                Accessible.ignored: sheet.index !== root.pageIndex
            }
        }
    }
    BarSurface {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom }
        height: 92
        flickable: pager.currentItem
        edge: Qt.BottomEdge
        color: Theme.background.elevatedPrimary
    }
    PlainButton {
        id: backButton
        objectName: "storyBack"
        x: 16
        anchors { bottom: parent.bottom; bottomMargin: 24 }
        horizontalPadding: 24
        verticalPadding: 16
        text: qsTrId("onboarding.common.back")
        enabled: !root.isFirst
        opacity: enabled ? 1 : 0.6
        onClicked: root.back()
        contentItem: AppText {
            text: backButton.text
            style: "headlineEmphasized"
            color: root.isFirst ? Theme.solid.neutral600 : Theme.text.primary
        }
        background: RoundedBox {
            radius: height / 2
            color: backButton.hovered ? Qt.tint(Theme.surface.cardBackground, Theme.surface.hover) : Theme.surface.cardBackground
            shadowColor: Theme.surface.shadow
            shadowBlur: 12
            shadowY: 4
            FocusRing { shown: backButton.visualFocus }
        }
    }
    AppButton {
        objectName: "storyNext"
        anchors { right: parent.right; rightMargin: 16; bottom: parent.bottom; bottomMargin: 24 }
        text: root.isLast ? qsTrId("onboarding.common.gotIt") : qsTrId("onboarding.common.next")
        focus: true
        onClicked: root.next()
    }
}
