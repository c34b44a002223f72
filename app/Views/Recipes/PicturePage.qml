import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// A page that begins with a large picture. The page scrolls over it, and once its heading is gone, the bar shows it.
// With room for two columns, the aside stands beside all that.
NavPage {
    id: root

    property string heading
    property Component picture
    // Below the heading
    property alias figures: figureRow.data
    // The height of the head with the title, in widths of a narrow page
    property real titleFactor: 1.012
    default property alias sections: content.data
    // What comes last in a narrow page
    property Item aside: null

    readonly property bool isWide: aside && page.isSideBySide
    // Of the column with the picture
    readonly property real mainWidth: isWide ? page.split : width
    readonly property real headHeight: isWide ? Math.max(titles.height + 170, Math.min(0.46 * height, 440))
                                                  : Math.min(width, 430) * titleFactor
    // The heading goes under the bar, not under its buttons.
    readonly property bool isHeadingGone: page.contentY - (content.parent?.y ?? 0) > headHeight - titles.height - barHeight
    readonly property color pageColor: Theme.background.elevatedPrimary
    readonly property bool isPushed: StackView.index > 0
    // Where the page is the top of a sheet that reaches the window's edges
    readonly property real cornerRadius: isPushed || WindowPosture.wide ? 0 : 24

    spokenTitle: heading
    title: header.showsBar && !isWide ? heading : ""
    extendsBelowBar: true
    borderColor: "transparent"
    leading: CloseButton { visible: !root.isPushed; fill: Theme.surface.cardBackground }

    ScrollingHeader { id: header; offset: root.isWide ? 0 : page.contentY; titleHeight: root.headHeight }

    Item {
        anchors.fill: parent

        AdaptiveColumns {
            id: page
            KeyboardHints.coveredAbove: root.barHeight
            anchors.fill: parent
            focus: true
            boundsBehavior: Flickable.DragAndOvershootBounds
            readableWidth: Infinity
            minimumWidth: root.aside ? 700 : Infinity
            split: Math.round(width * 0.45)
            primary: content
            secondary: root.aside
            clip: true // A sheet begins below the window's edge.

            Column {
                id: content
                bottomPadding: root.aside && !root.isWide ? 0 : 32

                Item {
                    width: parent.width
                    height: root.headHeight
                    Item {
                        y: header.shift
                        width: parent.width
                        height: root.headHeight * 0.92 + header.stretch
                        opacity: header.opacity
                        visible: opacity > 0

                        Loader {
                            id: photo
                            anchors.fill: parent
                            sourceComponent: root.picture
                        }
                        Loader {
                            anchors.fill: parent
                            active: header.blur > 0
                            opacity: header.blur
                            sourceComponent: Blurred { picture: photo; radius: 48 }
                        }
                        Rectangle {
                            id: veil
                            // Beyond the picture, of which else a line shows where its height isn't whole.
                            anchors { bottom: parent.bottom; bottomMargin: -1 }
                            width: parent.width
                            // All of the heading stands on it, also one of three lines.
                            readonly property real heading: titles.height - root.headHeight * 0.08
                            height: Math.min(heading + 90, parent.height)
                            gradient: Gradient {
                                GradientStop { position: 0; color: Qt.alpha(root.pageColor, 0) }
                                GradientStop { position: 1 - veil.heading / veil.height; color: Qt.alpha(root.pageColor, 0.72) }
                                GradientStop { position: 1 - 0.5 * veil.heading / veil.height; color: root.pageColor }
                                GradientStop { position: 1; color: root.pageColor }
                            }
                        }
                    }
                    Column {
                        id: titles
                        x: 16
                        anchors.bottom: parent.bottom
                        width: parent.width - 32
                        spacing: 10
                        AppText {
                            objectName: "heading"
                            width: parent.width
                            text: root.heading
                            style: text.length > 40 ? "title2" : "title1"
                            wrapMode: Text.Wrap
                            lineHeight: 0.86
                            Accessible.role: Accessible.Heading
                        }
                        Flow { id: figureRow; width: parent.width; spacing: 16 }
                    }
                }
            }
        }
        // The ground of the bar
        RoundedBox {
            x: root.isWide && !root.isHeadingGone ? root.mainWidth : 0
            width: parent.width - x
            height: root.barHeight
            radius: root.cornerRadius
            bottomLeftRadius: 0
            bottomRightRadius: 0
            color: root.pageColor
            opacity: root.isHeadingGone || root.isWide && page.contentY > 0 ? 1 : 0
            Behavior on opacity { EaseMotion { time: 200 } }
            Hairline { anchors.bottom: parent.bottom; width: parent.width }
        }
    }
}
