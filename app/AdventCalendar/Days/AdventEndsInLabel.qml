import QtQuick
import DesignSystem
import Nomivo.AdventCalendar

// How long the calendar goes on; nothing when it doesn't.
Row {
    property real maximumWidth: Infinity

    spacing: 4
    visible: Advent.progress.endsIn
    AppIcon { anchors.verticalCenter: parent.verticalCenter; name: "clock"; size: 17; color: AdventPalette.gold }
    FittingText { width: Math.min(implicitWidth, parent.maximumWidth - 21); text: Advent.progress.endsIn; style: "headline"; color: AdventPalette.gold }
}
