import QtQuick
import QtQuick.Layouts
import Nomivo.WeeklyRecap

// Something that comes in with its page: it fades, rises and grows to its place.
Item {
    id: root

    required property RecapPage page
    property alias after: entrance.after
    property alias time: entrance.time
    property alias response: entrance.response
    property alias damping: entrance.damping
    property real rise: 0
    property real from: 1 // its size at first
    readonly property real value: entrance.value

    default property alias content: holder.data

    Layout.fillWidth: true
    implicitWidth: holder.implicitWidth
    implicitHeight: holder.implicitHeight
    opacity: Math.min(1, value)
    scale: from + (1 - from) * value

    Entrance { id: entrance; page: root.page }
    transform: Translate { y: (1 - entrance.value) * root.rise }

    ColumnLayout {
        id: holder
        anchors.fill: parent
        spacing: 0
    }
}
