import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar

// The bar over the calendar's pages; what scrolls goes away under it.
Item {
    id: root

    property Flickable flickable

    height: 64

    BarSurface {
        anchors.fill: parent
        visible: root.flickable
        flickable: root.flickable
        color: AdventPalette.red
    }
    AdventCloseButton { x: 16; anchors.verticalCenter: parent.verticalCenter }
    Column {
        id: texts
        readonly property real room: root.width - 2 * 64
        anchors.centerIn: parent
        spacing: 2
        FittingText {
            anchors.horizontalCenter: parent.horizontalCenter
            width: Math.min(implicitWidth, texts.room)
            text: qsTrId("AdventCalendar.title")
            style: "headline"
            color: "white"
            Accessible.role: Accessible.Heading
        }
        AdventEndsInLabel { maximumWidth: texts.room; anchors.horizontalCenter: parent.horizontalCenter }
    }
}
