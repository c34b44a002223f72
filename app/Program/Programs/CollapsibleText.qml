import QtQuick
import DesignSystem

// A long text that begins with its first lines; a click shows all of it.
PlainButton {
    id: root

    property bool isCollapsed: true
    // Whole lines, whatever the reader's text size.
    readonly property int shortLines: 2
    readonly property real lineHeight: words.contentHeight / Math.max(1, words.lineCount)
    readonly property real shortHeight: shortLines * lineHeight
    readonly property bool isLong: words.lineCount > shortLines

    implicitHeight: isLong && isCollapsed ? shortHeight : words.height
    enabled: isLong
    Behavior on implicitHeight { EaseMotion { time: 200 } }
    onClicked: isCollapsed = !isCollapsed

    contentItem: Item {
        clip: true
        AppText {
            id: words
            width: parent.width
            text: root.text
            style: "bodyLarge"
            lineHeight: 1.1
            bottomPadding: 0
            wrapMode: Text.Wrap
        }
        Rectangle {
            anchors { right: parent.right; bottom: parent.bottom }
            width: more.width + 56
            height: root.lineHeight
            opacity: root.isLong && root.isCollapsed ? 1 : 0
            Behavior on opacity { EaseMotion { time: 200 } }
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: Qt.alpha(Theme.background.elevatedPrimary, 0) }
                GradientStop { position: 0.3; color: Theme.background.elevatedPrimary }
            }
            AppText {
                id: more
                anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                text: qsTrId("Common.readMore")
                style: "calloutEmphasized"
                color: Theme.brand.brand500
            }
        }
    }
    background: Item { FocusRing { shown: root.visualFocus; radius: 8 } }
}
