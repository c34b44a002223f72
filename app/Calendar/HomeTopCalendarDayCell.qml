import QtQuick
import DesignSystem
import TovuCalendarUI
import TovuKoviUIKit
import Nomivo.Calendar

// The look of a day in all calendars of the application: its number in the ring of its goals.
Item {
    id: root

    required property calendarDay day
    property calendarDayProgress progress
    property bool isSelected: false
    property bool showWeekday: false
    // The weekday stands before the number.
    property bool isInline: false
    // A day with all goals reached has a check mark in place of its number.
    property bool marksCompletion: false
    property bool isInDisplayedMonth: true

    readonly property real capsuleHeight: Math.min(height + 2, content.height + 16)
    readonly property bool isCompleted: marksCompletion && progress.goalCount > 0 && progress.achievedCount === progress.goalCount
    readonly property color ink: isSelected ? Theme.text.primary : day.isToday ? Theme.brand.brand500 : Theme.text.secondary
    readonly property string weight: isSelected || day.isToday ? "semiBold" : "regular"
    readonly property font face: Typography.face(weight, 12 + Theme.textGrowth)
    readonly property real gap: isInline ? 4 : 8

    RoundedBox {
        anchors.centerIn: parent
        width: root.isInline ? parent.width : 40
        height: root.capsuleHeight
        radius: Math.min(width, height) / 2
        color: Theme.background.secondary
        shadowColor: Theme.dark ? "#40000000" : "#0d000000"
        shadowBlur: 8
        // A shadow alone isn't seen in the dark.
        borderWidth: Theme.dark ? 1 : 0
        borderColor: Theme.surface.glassRim
        opacity: root.isSelected ? 1 : 0
        Behavior on opacity { SpringMotion { response: 0.15; damping: 0.85 } }
    }
    Item {
        id: content
        anchors.centerIn: parent
        width: root.isInline ? 56 : 40
        height: disc.y + disc.height

        Text {
            id: weekday
            y: root.isInline ? (disc.height - height) / 2 : 2
            width: root.isInline ? 28 : parent.width
            height: 14
            visible: root.showWeekday
            text: root.day.weekday
            textFormat: Text.PlainText
            font: root.face
            color: root.ink
            horizontalAlignment: root.isInline ? Text.AlignLeft : Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
        }
        Item {
            id: disc
            x: root.isInline ? 28 + root.gap : (parent.width - width) / 2
            y: root.showWeekday && !root.isInline ? 16 + root.gap : 0
            width: 24
            height: 24
            opacity: root.isInDisplayedMonth ? 1 : 0.35

            Text {
                anchors.centerIn: parent
                visible: !root.isCompleted
                text: root.day.number
                textFormat: Text.PlainText
                font: Typography.face(root.weight, 12 + Math.min(2, Theme.textGrowth)) // inside its ring
                color: root.ink
            }
            DailyGoalsProgressView {
                anchors.centerIn: parent
                width: 28
                height: 28
                visible: root.day.hasStarted && !root.isCompleted
                count: root.progress.goalCount
                achieved: root.progress.achievedCount
            }
            Rectangle {
                anchors.centerIn: parent
                width: 28
                height: 28
                radius: 14
                visible: root.isCompleted
                color: TovuKoviUIKitConfig.primaryColor
                AppIcon {
                    anchors.centerIn: parent
                    name: "checkmark"
                    size: 16
                    color: Theme.text.contrast
                }
            }
        }
    }
}
