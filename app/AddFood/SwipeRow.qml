import QtQuick
import DesignSystem

// A row that uncovers "Delete" when it is drawn to the left; drawn far enough, it deletes at once, as does the
// Delete key. Of the rows with the same `group`, one stands open at a time:
//
//     QtObject { id: group; property Item openRow: null }
Item {
    id: root

    required property QtObject group
    // Deletes and answers whether that worked; if not, the row comes back.
    required property var deleteHandler
    default property alias content: holder.data

    readonly property real pulled: area.contentX
    readonly property real actionWidth: Math.max(80, label.width + 32)
    readonly property bool isOpen: group.openRow === root
    readonly property bool triggers: area.dragging && pulled > width * 0.55

    signal rightClicked()

    function slide(x) {
        glide.to = x
        glide.restart()
    }
    function deleteNow() {
        group.openRow = null
        if (pulled > 0)
            slide(width)
        if (!deleteHandler())
            slide(0)
    }
    function settle() {
        if (pulled > width * 0.55)
            return deleteNow()
        const opens = pulled > actionWidth / 2
        if (opens || isOpen)
            group.openRow = opens ? root : null
        slide(opens ? actionWidth : 0)
    }

    implicitHeight: holder.childrenRect.height
    onIsOpenChanged: if (!isOpen && !area.dragging && glide.to !== width) slide(0)
    Keys.onDeletePressed: deleteNow()
    Component.onDestruction: if (isOpen) group.openRow = null

    NumberAnimation {
        id: glide
        target: area
        property: "contentX"
        duration: Motion.reduced ? 0 : 220
        easing.type: Easing.OutCubic
    }
    Flickable {
        id: area
        KeyboardHints.followsKeyboard: false
        anchors.fill: parent
        // Room to draw the row away altogether.
        contentWidth: 2 * width
        contentHeight: height
        flickableDirection: Flickable.HorizontalFlick
        boundsBehavior: Flickable.StopAtBounds
        onDragStarted: glide.stop()
        onDragEnded: root.settle()
        onFlickStarted: cancelFlick()

        Item {
            id: holder
            width: root.width
            height: childrenRect.height
        }
        // An open row closes before it does anything else.
        MouseArea {
            width: root.width
            height: root.height
            enabled: root.isOpen
            onClicked: root.group.openRow = null
        }
    }
    Rectangle {
        anchors { right: parent.right; top: parent.top; bottom: parent.bottom }
        width: Math.max(0, root.pulled - 8)
        visible: root.pulled > 8
        radius: 16
        color: Theme.semantic.status.critical
        clip: true

        Column {
            id: label
            anchors.verticalCenter: parent.verticalCenter
            // Follows the row's edge once letting go deletes.
            x: root.triggers ? 16 : parent.width - width - (root.actionWidth - 8 - width) / 2
            spacing: 4
            AppIcon {
                anchors.horizontalCenter: parent.horizontalCenter
                name: "trash"
                size: 20
                color: Theme.text.contrast
            }
            AppText {
                anchors.horizontalCenter: parent.horizontalCenter
                text: qsTrId("Delete")
                style: "calloutEmphasized"
                color: Theme.text.contrast
            }
        }
        MouseArea { objectName: "delete"; anchors.fill: parent; onClicked: root.deleteNow() }
    }
    TapHandler { acceptedButtons: Qt.RightButton; onTapped: root.rightClicked() }
}
