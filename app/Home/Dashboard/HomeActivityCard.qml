import QtQuick
import DesignSystem
import Nomivo.Home
import Nomivo.Views

// What the day's activity burned, from steps and from workouts.
HomeCard {
    id: root

    required property HomeDashboardViewModel viewModel
    property bool isRoomy: false

    signal addClicked()

    component ActivityRow: Item {
        id: row
        property string title
        property string subtitle
        default property alias badge: holder.data

        width: parent.width
        height: Math.max(texts.height, 28)

        Column {
            id: texts
            anchors { left: parent.left; right: holder.left; rightMargin: 8; verticalCenter: parent.verticalCenter }
            spacing: 2
            AppText { text: row.title; style: "subheadline2" }
            AppText {
                width: parent.width
                text: row.subtitle
                style: "subheadline"
                color: Theme.text.secondary
                wrapMode: Text.Wrap
            }
        }
        Item {
            id: holder
            anchors { right: parent.right; verticalCenter: parent.verticalCenter }
            width: childrenRect.width
            height: 28
        }
    }

    clickable: true
    text: qsTrId("Home.activities.section.title") + ", " + viewModel.activity.value + " " + viewModel.activity.goal

    Column {
        width: root.availableWidth
        spacing: 12

        Column {
            width: parent.width
            HomeCardHeader {
                width: parent.width
                symbol: "figure.run"
                title: qsTrId("Home.activities.section.title")
                addText: qsTrId("Home.activities.add")
                onAddClicked: root.addClicked()
            }
            HomeMetricRow {
                width: parent.width
                value: root.viewModel.activity.value
                suffix: root.viewModel.activity.goal
                style: root.isRoomy ? "title2Emphasized" : "title3Emphasized"
            }
        }
        Column {
            width: parent.width
            spacing: 8
            ActivityRow {
                title: qsTrId("common_steps")
                subtitle: root.viewModel.activity.steps
                HomeWorkoutBadge {
                    icon: "Activity/Icon/walking"
                    tint: Theme.semantic.steps
                    progress: root.viewModel.activity.stepsProgress
                    Behavior on progress { NumberAnimation { duration: Motion.reduced ? 0 : 350; easing.type: Easing.OutCubic } }
                }
            }
            Rectangle { width: parent.width; height: 1; color: Theme.border.gray30 }
            ActivityRow {
                title: qsTrId("Home.activity.trainings")
                subtitle: root.viewModel.activity.trainings
                Row {
                    // The later badge cuts into the one before.
                    spacing: -5
                    Repeater {
                        model: root.viewModel.mostWorkoutBadges // they stay when the day changes
                        HomeWorkoutBadge {
                            required property int index
                            visible: icon
                            icon: root.viewModel.activity.badges[index] ?? ""
                            tint: Theme.semantic.burnedCalories
                            rim: index > 0 ? 2 : 0
                        }
                    }
                }
            }
        }
    }
}
