import QtQuick
import DesignSystem

// A small symbol and a title.
Row {
    property string symbol
    property string title
    property bool showsSymbol: true
    readonly property alias titleWidth: text.implicitWidth

    spacing: 4
    Spoken.text: title

    AppIcon {
        anchors.verticalCenter: parent.verticalCenter
        visible: parent.showsSymbol
        name: parent.symbol
        size: 18
        color: Theme.text.tertiary
    }
    AppText {
        id: text
        anchors.verticalCenter: parent.verticalCenter
        text: parent.title
        style: "calloutEmphasized"
        color: Theme.text.secondary
    }
}
