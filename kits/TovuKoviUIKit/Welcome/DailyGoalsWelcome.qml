import QtQuick
import DesignSystem
import TovuKoviUIKit

// Introduces the daily goals in three pages, for a full sheet.
NavStack {
    id: root

    readonly property var targets: GoalLooks.dailyTargets()

    signal finished()

    // A picture beside what it means
    component Line: Item {
        id: line

        property string title
        property string caption
        default property alias picture: holder.data

        width: parent.width
        height: Math.max(64, texts.height)
        Item {
            id: holder
            anchors.verticalCenter: parent.verticalCenter
            width: 64
            height: 64
        }
        Column {
            id: texts
            anchors.verticalCenter: parent.verticalCenter
            x: 84
            width: parent.width - x
            spacing: 4
            AppText { width: parent.width; text: line.title; style: "headline"; color: Theme.kit.gray9 }
            AppText { width: parent.width; text: line.caption; color: Theme.kit.gray6; wrapMode: Text.Wrap }
        }
    }
    component GoalRing: CircularProgressView {
        id: ring

        property int goal
        readonly property var look: GoalLooks.look(goal)

        strokeColor: Theme.kit[look.color]
        AppIcon {
            anchors.centerIn: parent
            name: ring.look.symbol
            size: 26
            color: Theme.goals[ring.look.imageColor]
        }
    }

    initialItem: WelcomePage {
        heading: qsTrId("goals.welcome.step1.title")
        explanation: qsTrId("goals.welcome.step1.subtitle")
        leading: CloseButton { }
        onContinued: root.push(second)

        DailyGoalsProgressView {
            anchors.horizontalCenter: parent.horizontalCenter
            width: 140
            height: 140
            lineWidth: 12
            count: 4
            achieved: 2
        }
        Row {
            anchors.horizontalCenter: parent.horizontalCenter
            spacing: 16
            GoalRing { goal: 0; progress: 0.75 }
            GoalRing { goal: 2; progress: 0.47 }
            GoalRing { goal: 3; progress: 0.28 }
            GoalRing { goal: 1; progress: 0.65 }
        }
    }
    Component {
        id: second
        WelcomePage {
            heading: qsTrId("goals.welcome.step2.title")
            onContinued: root.push(third)

            Line {
                title: qsTrId("goals.welcome.step2.meals.title")
                caption: qsTrId("goals.welcome.step2.meals.subtitle")
                GoalRing { goal: 3; progress: 0.6 }
            }
            Line {
                title: qsTrId("goals.welcome.step2.water.title")
                caption: qsTrId("goals.welcome.step2.water.subtitle").arg(root.targets[0])
                GoalRing { goal: 0; progress: 0.6 }
            }
            Line {
                visible: root.targets[1]
                title: qsTrId("goals.welcome.step2.steps.title")
                caption: qsTrId("goals.welcome.step2.steps.subtitle").arg(root.targets[1])
                GoalRing { goal: 1; progress: 0.6 }
            }
            Line {
                title: qsTrId("goals.welcome.step2.calories.title")
                caption: qsTrId("goals.welcome.step2.calories.subtitle").arg(root.targets[2])
                GoalRing { goal: 2; progress: 0.6 }
            }
            Line {
                title: qsTrId("goals.welcome.step2.weight.title")
                caption: qsTrId("goals.welcome.step2.weight.subtitle")
                GoalRing { goal: 4; progress: 0.6 }
            }
        }
    }
    Component {
        id: third
        WelcomePage {
            heading: qsTrId("goals.welcome.step3.title")
            next: qsTrId("common.done")
            onContinued: root.finished()

            Line {
                title: qsTrId("goals.welcome.step3.goals.title")
                caption: qsTrId("goals.welcome.step3.goals.subtitle")
                DailyGoalsRoundedView { width: 64; height: 64; lineWidth: 5; count: 6; achieved: 4 }
            }
            Line {
                title: qsTrId("goals.welcome.step3.completion.title")
                caption: qsTrId("goals.welcome.step3.completion.subtitle")
                PathStroke {
                    width: 64
                    height: 64
                    shape: PathStroke.SoftSquare
                    lineWidth: 0
                    fillColor: TovuKoviUIKitConfig.primaryColor
                    AppIcon { anchors.centerIn: parent; name: "checkmark"; size: 32; color: Theme.text.contrast }
                }
            }
        }
    }
}
