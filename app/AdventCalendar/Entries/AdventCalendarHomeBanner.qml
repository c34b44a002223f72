import QtQuick
import DesignSystem
import Nomivo.AdventCalendar
import Nomivo.Views

// The way into the calendar, in December. At first it says at the foot of home what to do today; soon, or when the page
// is scrolled, it folds to its present, which stands in the page's bar, where it covers nothing.
Item {
    id: root

    property bool isFolded: false
    property bool hasTimedOut: false
    // The folded present's corner
    property point dock
    readonly property real foldedSize: 38
    readonly property bool isCompact: isFolded || hasTimedOut
    readonly property bool isDocked: Advent.isAvailable && isCompact
    // What the page keeps free for it
    readonly property real inset: Advent.isAvailable && !isCompact ? 88 : 0

    // From below the window (0) to its place (1)
    property real rise: Advent.isAvailable ? 1 : 0
    Behavior on rise { SpringMotion { response: 0.5; damping: 1 } }

    readonly property real unfoldedHeight: 72 + 8 * Theme.textGrowth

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
    // In a narrow window whatever scrolls ends above the banner, not in the gap below.
    Rectangle {
        anchors.bottom: parent.bottom
        width: parent.width
        height: root.unfoldedHeight + 48
        opacity: root.isCompact || WindowPosture.wide ? 0 : root.rise
        visible: opacity > 0
        Behavior on opacity { EaseMotion { time: 250 } }
        gradient: Gradient {
            GradientStop { position: 0; color: Qt.alpha(Theme.background.primary, 0) }
            GradientStop { position: 0.5; color: Theme.background.primary }
        }
    }
    Loader {
        active: root.visible
        anchors.fill: parent
        opacity: root.rise
        sourceComponent: Item {
            PressScale {
                id: pill

                // From the present in the bar (0) to the whole banner (1)
                property real unfolded: root.isCompact ? 0 : 1
                Behavior on unfolded { SpringMotion { response: 0.45; damping: 0.82 } }
                readonly property real whole: Math.min(560, root.width - 32)

                objectName: "adventBanner"
                x: root.dock.x + (root.width - whole - 16 - root.dock.x) * unfolded
                y: root.dock.y + (root.height - root.unfoldedHeight - 8 + 104 * (1 - root.rise) - root.dock.y) * unfolded
                width: root.foldedSize + (whole - root.foldedSize) * unfolded
                height: root.foldedSize + (root.unfoldedHeight - root.foldedSize) * Math.max(0, unfolded)
                radius: ground.radius
                text: qsTrId("AdventCalendar.title")
                onClicked: Advent.openFromHome()
                Component.onCompleted: AdventEntrance.banner = pill

                RoundedBox {
                    id: ground
                    width: pill.width
                    height: pill.height
                    radius: 10 + 10 * Math.max(0, pill.unfolded)
                    color: AdventPalette.banner
                    shadowColor: "#40000000"
                    shadowBlur: 4
                    shadowY: 2
                }
                AdventGiftIcon {
                    x: 8 * pill.unfolded
                    y: 8 * pill.unfolded
                    size: root.foldedSize + (56 - root.foldedSize) * pill.unfolded
                    badge: root.isCompact ? "" : Advent.progress.daysLeft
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
}
