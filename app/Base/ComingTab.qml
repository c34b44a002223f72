import QtQuick
import DesignSystem

// A tab whose screen is still being made says so.
Item {
    property alias text: line.text

    AppText {
        id: line
        anchors.centerIn: parent
        width: Math.min(parent.width - 64, 320)
        style: "body"
        color: Theme.text.secondary
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.WordWrap
    }
}
