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

    component Words: FittingText { color: "white"; style: "headline" }
    component NoHealth: Column {
        spacing: 4
        AppIcon { anchors.horizontalCenter: parent.horizontalCenter; name: "heart.slash"; size: 19; color: "white" }
        Words {
            width: root.width - 24
            text: qsTrId("KoviBundle.widget.enableHealth")
            style: "subheadline2"
            horizontalAlignment: Text.AlignHCenter
            wrapMode: Text.Wrap
        }
    }

    ShadedBox {
        anchors.fill: parent
        visible: root.family === WidgetKinds.Small
        radius: 24
        color: Theme.widgets["widget-blue"]
        endColor: Theme.widgets["widget-lightblue"]
    }
    Rectangle {
        anchors.fill: parent
        visible: root.family !== WidgetKinds.Small
        radius: root.family === WidgetKinds.Rectangular ? 18 : width / 2
        color: "#b3101814"
        border { width: 1; color: "#26ffffff" }
    }
    Loader {
        anchors.fill: parent
        sourceComponent: root.family === WidgetKinds.Circular ? root.isSet ? circularSet : circular
                       : root.family === WidgetKinds.Rectangular ? rectangular : root.isSet ? smallSet : small
    }

    Component {
        id: circular
        Item {
            CircularGoalView {
                anchors { fill: parent; margins: 6 }
                visible: root.goal
                progress: root.goal?.progress ?? 0
                symbol: root.goal?.symbol ?? ""
                lineWidth: 8
            }
            AppIcon { anchors.centerIn: parent; visible: !root.goal; name: "heart.slash"; size: 26; color: "white"; opacity: 0.6 }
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
            AppIcon { anchors.centerIn: parent; visible: !root.goal; name: "heart.slash"; size: 26; color: "white"; opacity: 0.6 }
        }
    }
    Component {
        id: rectangular
        Column {
            leftPadding: 14
            topPadding: 10
            spacing: 2
            Row {
                spacing: 5
                AppIcon { anchors.verticalCenter: parent.verticalCenter; name: root.goal?.symbol ?? "heart.slash"; size: 18; color: "white" }
                Words {
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(implicitWidth, root.width - 51)
                    text: root.about.title
                    style: "subheadline2"
                    minimumPixelSize: 12
                }
            }
            Words {
                width: root.width - 28
                text: root.goal ? root.goal.value + "/" + root.goal.goal : qsTrId("KoviBundle.widget.enableHealth")
                style: root.goal ? "title3" : "subheadline2"
                minimumPixelSize: 12
            }
        }
    }
    Component {
        id: small
        Item {
            Image {
                y: 34
                visible: root.goal
                width: parent.width
                height: 76
                source: "qrc:/pictures/Widgets/steps-curve.svg"
                sourceSize.width: width * 2
            }
            Words {
                x: 18
                y: 12
                width: parent.width - 60
                text: root.about.title
            }
            AppIcon { anchors { right: parent.right; rightMargin: 16; top: parent.top; topMargin: 12 } name: "leaf.fill"; size: 18; color: "white"; opacity: 0.5 }
            Column {
                anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 12 }
                visible: root.goal
                Words { anchors.horizontalCenter: parent.horizontalCenter; text: root.goal?.value ?? ""; style: "title3" }
                Words { anchors.horizontalCenter: parent.horizontalCenter; text: root.goal ? "/" + root.goal.goal : ""; style: "subheadline2" }
            }
            NoHealth { anchors.centerIn: parent; visible: !root.goal }
        }
    }
    Component {
        id: smallSet
        Item {
            // Three rings and how many more there are, or four.
            readonly property var drawn: root.goals.goals.filter(goal => !["Symbols/meals", "Symbols/mindfulness"].includes(goal.symbol)).slice(0, 4)
            Grid {
                anchors.centerIn: parent
                visible: root.goal
                columns: 2
                spacing: 16
                Repeater {
                    model: parent.parent.drawn
                    Item {
                        required property var modelData
                        required property int index
                        readonly property bool isRest: index === 3 && root.goals.goals.length > 4
                        width: 53.5
                        height: 53.5
                        CircularGoalView {
                            anchors.fill: parent
                            visible: !parent.isRest
                            progress: parent.modelData.progress
                            symbol: parent.modelData.symbol
                            lineWidth: 3
                        }
                        Rectangle {
                            anchors.fill: parent
                            visible: parent.isRest
                            radius: width / 2
                            color: "#26ffffff"
                            Words { anchors.centerIn: parent; text: "+" + (root.goals.goals.length - 3); style: "title3" }
                        }
                    }
                }
            }
            NoHealth { anchors.centerIn: parent; visible: !root.goal }
        }
    }
}
