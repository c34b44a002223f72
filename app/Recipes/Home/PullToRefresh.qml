import QtQuick
import DesignSystem

// Pulls a page down to load it anew: PullToRefresh { flickable: page; isRefreshing: …; onPulled: … }
Item {
    id: root

    required property Flickable flickable
    property bool isRefreshing: false
    readonly property real distance: Math.max(0, flickable.originY - flickable.topMargin - flickable.contentY)
    readonly property real enough: 72
    property bool isPulled: false

    signal pulled()

    parent: flickable
    width: parent ? parent.width : 0
    height: Math.max(distance, isPulled && isRefreshing ? 48 : 0)
    visible: height > 0

    Connections {
        target: root.flickable
        function onDragEnded() {
            if (root.distance < root.enough)
                return
            root.isPulled = true
            root.pulled()
        }
    }
    onIsRefreshingChanged: if (!isRefreshing) isPulled = false

    Spinner {
        anchors.centerIn: parent
        opacity: root.isPulled ? 1 : Math.min(1, root.distance / root.enough)
        running: root.isRefreshing
    }
}
