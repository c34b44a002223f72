import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuCalendarUI

// A day of a calendar; its content item is the look. The arrow keys go from day to day, also over the page's edge.
AbstractButton {
    id: root

    required property calendarDay day
    required property int index

    property bool isSelected: false
    // Of the outline that shows the keyboard's place
    property real outlineHeight: Math.min(64, height)
    readonly property DayGrid grid: parent as DayGrid
    readonly property bool hasCursor: grid && grid.isCurrent && grid.pager.cursor === index

    function move(event, days) {
        event.accepted = days !== 0
        if (days === 0)
            return
        focusReason = Qt.TabFocusReason
        grid.pager.moveCursor(days)
    }

    objectName: Qt.formatDate(day.date, Qt.ISODate)
    x: !grid || grid.vertical ? 0 : index % 7 * (width + grid.columnSpacing)
    y: !grid ? 0 : grid.vertical ? index * (height + grid.columnSpacing) : Math.floor(index / 7) * (height + grid.rowSpacing)
    width: grid ? grid.dayWidth : 0
    height: grid ? grid.dayHeight : 0
    padding: 0
    // Hidden days keep their place.
    visible: day.isInMonth || grid && grid.showsAdjacentMonthDays
    focusPolicy: hasCursor || activeFocus ? Qt.StrongFocus : Qt.ClickFocus
    focus: hasCursor
    text: day.name
    // Readers don't tell of a button that it's selected.
    Accessible.name: isSelected ? qsTrId("calendar.selected").arg(text) : text
    Spoken.selected: isSelected
    background: Item {
        Item {
            readonly property real radius: 20
            anchors.centerIn: parent
            width: 40
            height: root.outlineHeight
            FocusRing { shown: root.visualFocus; gap: 2 }
        }
    }

    onActiveFocusChanged: if (activeFocus && grid.isCurrent) grid.pager.cursor = index
    onHasCursorChanged: {
        if (hasCursor && grid.hasFocus)
            forceActiveFocus(grid.hasKeyboard ? Qt.TabFocusReason : Qt.OtherFocusReason)
    }
    Keys.onLeftPressed: event => move(event, grid.vertical ? 0 : -1)
    Keys.onRightPressed: event => move(event, grid.vertical ? 0 : 1)
    Keys.onUpPressed: event => move(event, grid.vertical ? -1 : grid.hasWeeks ? -7 : 0)
    Keys.onDownPressed: event => move(event, grid.vertical ? 1 : grid.hasWeeks ? 7 : 0)
}
