import QtQuick
import DesignSystem
import TovuKoviUIKit

// One of the widgets of WidgetKinds, in one of its shapes.
Item {
    id: root

    required property string kind
    required property int family
    property bool isSample: false

    readonly property QtObject about: WidgetKinds.kind(kind)
    readonly property bool isSet: kind === "GoalsAchievmentsWidget"
    readonly property WidgetGoals goals: WidgetGoals { isSample: root.isSample; types: root.about.types }
    readonly property var goal: goals.goals.length ? goals.goals[0] : null

    implicitWidth: WidgetKinds.size(family).width
    implicitHeight: WidgetKinds.size(family).height
    Accessible.role: Accessible.Button
    Accessible.name: about.title
    Accessible.description: isSet ? goals.achievedCount + "/" + goals.goals.length : goal ? goal.value + "/" + goal.goal : qsTrId("KoviBundle.widget.enableHealth")

    function look(goal: var): var { return GoalLooks.look(goal.type) }

    component Words: FittingText { color: Theme.text.primary; style: "headline" }
    component NoHealth: Column {
        spacing: 4
        AppIcon { anchors.horizontalCenter: parent.horizontalCenter; name: "heart.slash"; size: 19; color: Theme.text.secondary }
        Words {
            width: root.width - 24
            text: qsTrId("KoviBundle.widget.enableHealth")
            style: "subheadline2"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
    }
    component Heading: Row {
        spacing: 5
        AppIcon {
            anchors.verticalCenter: parent.verticalCenter
            name: root.goal?.symbol ?? "heart.slash"
            size: 18
            color: root.goal ? Theme.goals[root.look(root.goal).imageColor] : Theme.text.secondary
        }
        Words {
            anchors.verticalCenter: parent.verticalCenter
            width: Math.min(implicitWidth, root.width - 51)
            text: root.about.title
            style: "subheadline2"
            minimumPixelSize: 12
        }
    }
    component GoalRing: CircularGoalView {
        property var goal: root.goal
        visible: goal
        progress: goal?.progress ?? 0
        color: goal ? Theme.kit[root.look(goal).color] : "transparent"
        ink: goal ? Theme.goals[root.look(goal).imageColor] : "transparent"
    }

    Rectangle {
        anchors.fill: parent
        radius: root.family === WidgetKinds.Circular ? width / 2 : root.family === WidgetKinds.Rectangular ? 18 : 24
        color: Theme.background.secondary
        border { width: 1; color: Theme.border.gray30 }
    }
    Loader {
        anchors.fill: parent
        sourceComponent: root.family === WidgetKinds.Circular ? root.isSet ? circularSet : circular
                       : root.family === WidgetKinds.Rectangular ? rectangular : root.isSet ? smallSet : small
    }

    Component {
        id: circular
        Item {
            GoalRing {
                anchors { fill: parent; margins: 6 }
                symbol: root.goal?.symbol ?? ""
                lineWidth: 7
            }
            AppIcon { anchors.centerIn: parent; visible: !root.goal; name: "heart.slash"; size: 26; color: Theme.text.secondary }
        }
    }
    Component {
        id: circularSet
        Item {
            CircularSteppedProgress {
                anchors { fill: parent; margins: 6 }
                visible: root.goal
                step: root.goals.achievedCount
                stepsCount: root.goals.goals.length
                symbol: "checkmark"
            }
            AppIcon { anchors.centerIn: parent; visible: !root.goal; name: "heart.slash"; size: 26; color: Theme.text.secondary }
        }
    }
    Component {
        id: rectangular
        Item {
            Column {
                x: 14
                y: 9
                spacing: 1
                Heading { }
                Words {
                    width: root.width - 28
                    text: root.goal ? root.goal.value + "/" + root.goal.goal : qsTrId("KoviBundle.widget.enableHealth")
                    style: root.goal ? "headlineEmphasized" : "subheadline2"
                    minimumPixelSize: 12
                }
            }
            Rectangle {
                x: 14
                y: parent.height - 14
                width: parent.width - 28
                height: 4
                radius: 2
                visible: root.goal
                color: root.goal ? Qt.alpha(bar.color, 0.18) : "transparent"
                Rectangle {
                    id: bar
                    readonly property real progress: Math.min(1, root.goal?.progress ?? 0)
                    width: progress > 0 ? Math.max(height, parent.width * progress) : 0
                    height: parent.height
                    radius: 2
                    color: root.goal ? Theme.kit[root.look(root.goal).color] : "transparent"
                }
            }
        }
    }
    Component {
        id: small
        Item {
            Heading { x: 14; y: 12; visible: root.goal }
            GoalRing {
                id: ring
                anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 14 }
                width: 104
                height: 104
                lineWidth: 9
            }
            Column {
                anchors.centerIn: ring
                visible: root.goal
                Words {
                    anchors.horizontalCenter: parent.horizontalCenter
                    width: Math.min(implicitWidth, 76)
                    text: root.goal?.value ?? ""
                    style: "title3"
                    minimumPixelSize: 14
                }
                Words {
                    anchors.horizontalCenter: parent.horizontalCenter
                    width: Math.min(implicitWidth, 64)
                    text: root.goal ? "/" + root.goal.goal : ""
                    style: "subheadline"
                    color: Theme.text.secondary
                    minimumPixelSize: 11
                }
            }
            NoHealth { anchors.centerIn: parent; visible: !root.goal }
        }
    }
    Component {
        id: smallSet
        Item {
            // Three rings and how many more there are, or four.
            readonly property var drawn: root.goals.goals.filter(goal => !["Symbols/meals", "Symbols/mindfulness"].includes(goal.symbol)).slice(0, 4)
            CenteredFlow {
                anchors.centerIn: parent
                width: 2 * 56 + spacing
                visible: root.goal
                spacing: 14
                rowSpacing: 14
                Repeater {
                    model: parent.parent.drawn
                    Item {
                        required property var modelData
                        required property int index
                        readonly property bool isRest: index === 3 && root.goals.goals.length > 4
                        width: 56
                        height: 56
                        GoalRing {
                            anchors.fill: parent
                            visible: !parent.isRest
                            goal: parent.modelData
                            symbol: parent.modelData.symbol
                            lineWidth: 5
                        }
                        Rectangle {
                            anchors.fill: parent
                            visible: parent.isRest
                            radius: width / 2
                            color: Theme.solid.neutral200
                            Words { anchors.centerIn: parent; text: "+" + (root.goals.goals.length - 3) }
                        }
                    }
                }
            }
            NoHealth { anchors.centerIn: parent; visible: !root.goal }
        }
    }
}
