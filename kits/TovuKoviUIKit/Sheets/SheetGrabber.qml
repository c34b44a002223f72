import QtQuick
import QtQuick.Controls.Basic
import DesignSystem

// The small bar at the top of a sheet that has two heights. A click or a key changes between them.
AbstractButton {
    id: root

    property bool raised: false

    width: 64
    height: 20
    focusPolicy: Qt.TabFocus
    text: raised ? qsTrId("sheet_make_smaller") : qsTrId("sheet_make_larger")
    Accessible.name: text

    contentItem: Item {
        Rectangle {
            anchors.centerIn: parent
            width: 36
            height: 5
            radius: 2.5
            color: Theme.solid.label25
        }
    }
    background: Item {
        FocusRing { shown: root.visualFocus; gap: -2 }
    }
}
