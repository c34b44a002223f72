import QtQuick
import DesignSystem
import Nomivo.AdventCalendar
import Nomivo.Views

// The way into the calendar at the foot of home, in December. At first it says what to do today; soon, or when the page
// is scrolled, it folds to its present.
Item {
    id: root

    property bool isFolded: false
    property bool hasTimedOut: false
    readonly property bool isCompact: isFolded || hasTimedOut
    // What the page keeps free for it
    readonly property real inset: Advent.isAvailable ? 88 : 0

    // From below the window (0) to its place (1)
    property real rise: Advent.isAvailable ? 1 : 0
    Behavior on rise { SpringMotion { response: 0.5; damping: 1 } }

    readonly property real unfoldedHeight: 72 + 8 * Theme.textGrowth

    implicitHeight: unfoldedHeight + 24
    visible: rise > 0

    function refresh() {
        if (SplashState.isDismissed)
            Advent.refresh()
    }
    Component.onCompleted: refresh()
    Connections {
        target: SplashState
        function onDismissed() { root.refresh() }
    }

    Timer {
        running: SplashState.isDismissed && Advent.isAvailable
        interval: 3000
        onTriggered: root.hasTimedOut = true
    }
    Loader {
        active: root.visible
        anchors { right: parent.right; rightMargin: 16; bottom: parent.bottom; bottomMargin: 8 - 104 * (1 - root.rise) }
        opacity: root.rise
        sourceComponent: PressScale {
            id: pill

            // From the present alone (0) to the whole banner (1)
            property real unfolded: root.isCompact ? 0 : 1
            Behavior on unfolded { SpringMotion { response: 0.45; damping: 0.82 } }
            readonly property real whole: Math.min(560, root.width - 32)

            objectName: "adventBanner"
            width: 56 + (whole - 56) * unfolded
            height: 56 + (root.unfoldedHeight - 56) * Math.max(0, unfolded)
            radius: ground.radius
            text: qsTrId("AdventCalendar.title")
            onClicked: Advent.openFromHome()
            Component.onCompleted: AdventEntrance.banner = pill

            RoundedBox {
                id: ground
                width: pill.width
                height: pill.height
                radius: 16 + 4 * pill.unfolded
                color: AdventPalette.banner
                shadowColor: "#40000000"
                shadowBlur: 4
                shadowY: 2
            }
            AdventGiftIcon {
                x: 8 * pill.unfolded
                y: 8 * pill.unfolded
                badge: Advent.progress.daysLeft
            }
            Item {
                x: 76
                width: pill.width - x - 16
                height: pill.height
                clip: true
                opacity: Math.max(0, pill.unfolded * 2 - 1)
                visible: opacity > 0
                Column {
                    anchors.verticalCenter: parent.verticalCenter
                    width: pill.whole - 76 - 38
                    AppText {
                        width: parent.width
                        text: pill.text
                        style: "calloutEmphasized"
                        color: "white"
                    }
                    AppText {
                        width: parent.width
                        text: Advent.progress.isTodayUnlocked ? qsTrId("AdventCalendar.homeBannerSubtitleUnlocked")
                                                              : qsTrId("AdventCalendar.homeBannerSubtitle")
                        style: "callout"
                        color: "#d9ffffff"
                        wrapMode: Text.Wrap
                        maximumLineCount: Theme.textGrowth > 0 ? 3 : 2
                        elide: Text.ElideRight
                    }
                }
                AppIcon {
                    x: pill.whole - 76 - 16 - width
                    anchors.verticalCenter: parent.verticalCenter
                    name: "chevron.right"
                    size: 18
                    color: "#99ffffff"
                }
            }
        }
    }
}
