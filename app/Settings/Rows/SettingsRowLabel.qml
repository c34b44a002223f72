import QtQuick
import DesignSystem

// What all rows of the settings show: symbol, title and value, under a line when another row stands above.
Item {
    id: root

    property string symbol
    property color tint: "transparent"
    property string title
    property string subtitle
    property string value
    // Stands at the end of the row.
    property Item accessory
    property bool hasLine: false

    readonly property real gap: 12 * Theme.textScale
    readonly property real accessoryRoom: accessory && accessory.visible ? accessory.width + 8 : 0
    readonly property real textRoom: width - 32 - texts.indent - accessoryRoom
    // A long value goes below its title.
    readonly property bool isStacked: value && titleSize.advanceWidth + valueText.implicitWidth + 12 > textRoom

    implicitHeight: Math.max(52 * Theme.textScale, texts.height + 24 * Theme.textScale)
    onAccessoryChanged: if (accessory) accessory.parent = end

    Hairline {
        x: 16 + texts.indent
        width: parent.width - x
        visible: root.hasLine
        color: Theme.border.separator
    }
    SettingsIconBadge {
        id: badge
        x: 16
        anchors.verticalCenter: parent.verticalCenter
        visible: root.symbol
        symbol: root.symbol
        tint: root.tint
    }
    // The title's own width follows from the room that it gets.
    TextMetrics { id: titleSize; font: titleText.font; text: root.title }
    Column {
        id: texts
        readonly property real indent: root.symbol ? badge.width + root.gap : 0
        x: 16 + indent
        anchors.verticalCenter: parent.verticalCenter
        width: root.textRoom - (root.value && !root.isStacked ? valueText.implicitWidth + 12 : 0)
        spacing: 2
        AppText {
            id: titleText
            width: parent.width
            text: root.title
            style: "bodyEmphasized"
            scalable: true
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        AppText {
            width: parent.width
            visible: text
            text: root.subtitle
            style: "subheadline"
            scalable: true
            color: Theme.text.tertiary
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
        AppText {
            width: parent.width
            visible: root.isStacked
            text: root.value
            scalable: true
            color: Theme.text.tertiary
            wrapMode: Text.Wrap
            Accessible.ignored: true
        }
    }
    AppText {
        id: valueText
        anchors { right: end.left; rightMargin: root.accessoryRoom ? 8 : 0; verticalCenter: parent.verticalCenter }
        visible: text
        opacity: root.isStacked ? 0 : 1
        text: root.value
        scalable: true
        color: Theme.text.tertiary
        Accessible.ignored: true
    }
    Item {
        id: end
        anchors { right: parent.right; rightMargin: 16; verticalCenter: parent.verticalCenter }
        width: root.accessory && root.accessory.visible ? root.accessory.width : 0
        height: root.accessory ? root.accessory.height : 0
    }
}
