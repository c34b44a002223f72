import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// A page's figure: what it is, how much, and what it was last week.
ColumnLayout {
    id: root

    required property RecapPage page
    property string symbol
    property color symbolColor: Theme.brand.brand500
    property Component icon: AppIcon { name: root.symbol; size: 34; color: root.symbolColor }
    property string label
    property real value
    property real from: 0
    property int decimals: 0
    property string unit
    property string lastWeek
    default property alias badge: figure.data

    Layout.fillWidth: true
    Layout.topMargin: 22
    spacing: 4

    Loader {
        Layout.alignment: Qt.AlignHCenter
        Layout.bottomMargin: 2
        sourceComponent: root.icon
        scale: 0.4 + 0.6 * coming.value
        opacity: Math.min(1, coming.value)
        Entrance { id: coming; page: root.page; response: 0.45; damping: 0.6 }
    }
    RecapText { text: root.label; size: root.page.isLarge ? 19 : 16; color: Theme.text.tertiary }
    Row {
        id: figure
        Layout.alignment: Qt.AlignHCenter
        spacing: root.unit === "%" ? 3 : 8
        CountText {
            id: count
            page: root.page
            from: root.from
            value: root.value
            decimals: root.decimals
            size: root.page.isLarge ? 64 : 40
        }
        Text {
            visible: text
            anchors.baseline: count.baseline
            text: root.unit
            Spoken.text: text
            textFormat: Text.PlainText
            font: Typography.face("semiBold", (root.page.isLarge ? 24 : 18) + Theme.textGrowth)
            color: Theme.text.tertiary
        }
    }
    RecapText { text: root.lastWeek; size: root.page.isLarge ? 16 : 13.5; color: Theme.text.quaternary }
}
