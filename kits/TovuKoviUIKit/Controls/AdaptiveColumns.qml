import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// Two blocks of content in one page that scrolls: one under the other, or side by side in a wide window. There the
// shorter column stays in view while the other one scrolls.
Flickable {
    id: root

    property Item primary
    property Item secondary
    // The width of the first column; without it the two are equal.
    property real split: 0
    // How far their margins share one room when they stand side by side.
    property real overlap: 0
    // In a tall window no line gets longer than this.
    property real readableWidth: 560
    // A page that is also shown in narrow sheets says how wide it must be.
    property real minimumWidth: 0
    // Two columns together get no wider than this. The page scrolls beside them, too, and its bar stands at its edge.
    property real columnsLimit: Infinity
    // Kept free before the columns
    property real startRoom: 0
    readonly property bool isSideBySide: WindowPosture.wide && width >= minimumWidth
    readonly property real columnMargin: Math.max(0, (width - startRoom - (isSideBySide ? columnsLimit : readableWidth)) / 2)
    readonly property real columnsWidth: width - startRoom - 2 * columnMargin

    implicitHeight: isSideBySide ? contentHeight + topMargin + bottomMargin : 0
    contentWidth: width
    contentHeight: isSideBySide ? Math.max(first.height, second.height) : first.height + second.height
    flickableDirection: Flickable.VerticalFlick
    boundsBehavior: Flickable.DragOverBounds
    ScrollBar.vertical: PageScrollBar { }

    component Place: Item {
        property Item content
        height: content && content.visible ? content.height : 0
        onContentChanged: if (content) content.parent = this

        // How far it has moved down in the row to stay in view: by its top when it fits, else by its foot.
        readonly property real viewHeight: root.height - root.topMargin - root.bottomMargin
        readonly property real passed: root.contentY + root.topMargin + Math.min(viewHeight - height, 0)
        readonly property real stay: Math.min(root.contentHeight - height, Math.max(0, passed))

        Binding {
            target: content
            when: content
            property: "width"
            value: width
        }
    }

    Place {
        id: first
        content: root.primary
        x: root.startRoom + root.columnMargin
        y: root.isSideBySide ? stay : 0
        width: !root.isSideBySide ? root.columnsWidth
               : Math.min(root.columnsWidth, root.split > 0 ? root.split : (root.columnsWidth + root.overlap) / 2)
    }
    Place {
        id: second
        content: root.secondary
        x: root.isSideBySide ? first.x + first.width - root.overlap : first.x
        y: root.isSideBySide ? stay : first.height
        width: root.isSideBySide ? root.columnsWidth - first.width + root.overlap : first.width
    }
}
