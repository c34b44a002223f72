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
        readonly property bool isTight: subtitleText.implicitWidth > width - holder.width - 8
        default property alias badge: holder.data

        width: parent.width
        height: Math.max(texts.height, 28)

        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            width: parent.width
            spacing: 2
            AppText { text: row.title; style: "subheadline2" }
            AppText {
                id: subtitleText
                width: parent.width
                text: row.subtitle
                style: "subheadline"
                color: Theme.text.secondary
                wrapMode: Text.Wrap
            }
        }
        // In a narrow card the badges stand beside the titles, so that the figures have the whole line.
        Item {
            id: holder
            anchors.right: parent.right
            y: steps.isTight ? -2 : (parent.height - height) / 2
            width: childrenRect.width
            height: 28
            transformOrigin: Item.TopRight
            scale: steps.isTight ? 0.75 : 1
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
                id: steps
                title: qsTrId("common_steps")
                subtitle: root.viewModel.activity.steps
                HomeWorkoutBadge {
                    icon: "Activity/Icon/walking"
                    tint: Theme.semantic.steps
                    progress: root.viewModel.activity.stepsProgress
                    Behavior on progress { NumberAnimation { duration: Motion.reduced ? 0 : 350; easing.type: Easing.OutCubic } }
                }
            }
            Hairline { width: parent.width }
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
