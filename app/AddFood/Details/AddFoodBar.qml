import QtQuick
import DesignSystem
import TovuKoviUIKit

// The button that adds what a page shows: at the page's foot or, where its columns stand side by side, at the end of
// the first one. The page leaves it `pageRoom` below its content, or the first column `columnRoom`.
Item {
    id: root

    required property AdaptiveColumns page
    property alias buttonName: button.objectName
    property alias text: button.text
    property alias symbol: button.symbol
    property alias buttonEnabled: button.enabled

    signal clicked()

    readonly property real pageRoom: page.isSideBySide ? 0 : height
    readonly property real columnRoom: height - pageRoom
    readonly property Item column: page.primary
    readonly property real foot: parent.height - height

    y: page.isSideBySide ? Math.min(foot, column.parent.y + column.height - height - page.contentY) : foot
    width: page.isSideBySide ? column.width : parent.width
    height: button.height + 24

    BarSurface {
        anchors { fill: parent; rightMargin: root.page.isSideBySide ? root.page.overlap : 0 }
        visible: root.y >= root.foot // else nothing passes below it
        flickable: root.page
        edge: Qt.BottomEdge
        color: Theme.background.elevatedPrimary
    }
    AppButton {
        id: button
        x: 16
        y: 8
        width: parent.width - 32
        onClicked: root.clicked()
    }
}
