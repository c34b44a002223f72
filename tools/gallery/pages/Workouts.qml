import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuCalendarUI
import TovuKoviUIKit
import "../frame"

Column {
    id: root
    spacing: 24

    component Screen: Rectangle {
        x: -16
        width: root.width + 32
        height: 420
        color: Theme.background.elevatedPrimary
        clip: true
    }
    Example {
        label: "Which activity"
        Screen { AddActivityView { anchors.fill: parent } }
    }
    Example {
        label: "A new one"
        Screen {
            height: 320
            NavStack {
                anchors.fill: parent
                initialItem: NavPage {}
                Component.onCompleted: push(editor, { activityType: "running" }, StackView.Immediate)
            }
        }
    }
    Example {
        label: "A stored one"
        Screen {
            height: 320
            NavStack {
                anchors.fill: parent
                initialItem: NavPage {}
                Component.onCompleted: push(editor, { workoutId: 1 }, StackView.Immediate)
            }
        }
    }
    Example {
        label: "Changed in a sheet"
        Screen {
            height: 320
            EditActivitySheet { anchors.fill: parent; workoutId: 1 }
        }
    }
    Example {
        label: "On which day"
        DatePicker { width: root.width; day: new Date("2026-06-08"); onPicked: value => day = value }
    }
    Component { id: editor; EditActivityView {} }
}
