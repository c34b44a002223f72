import QtQuick
import DesignSystem

// A long text that begins with its first lines; a click shows all of it.
PlainButton {
    id: root

    property bool isCollapsed: true
    readonly property real shortHeight: 52 + 3 * Theme.textGrowth
    readonly property bool isLong: words.height >= shortHeight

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
            width: more.width + 48
            height: 24
            opacity: root.isLong && root.isCollapsed ? 1 : 0
            Behavior on opacity { EaseMotion { time: 200 } }
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: Qt.alpha(Theme.background.elevatedPrimary, 0) }
                GradientStop { position: 0.35; color: Theme.background.elevatedPrimary }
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
