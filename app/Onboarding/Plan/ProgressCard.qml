import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding

// The way from today's weight to the target.
PlanCard {
    id: root

    required property personalPlan plan
    // What it means stands beside the curve.
    readonly property bool isWide: width >= 420 + 20 * Theme.textGrowth

    visible: plan.curve
    title: qsTrId("onboarding.plan.howYouProgress")

    Item {
        width: parent.width
        height: root.isWide ? Math.max(way.height, lines.height) : lines.y + lines.height
        Column {
            id: way
            width: root.isWide ? (parent.width - 16) * 0.64 : parent.width
            spacing: 16
            Picture {
                width: parent.width
                height: width * 0.52
                name: root.plan.curve
                Accessible.ignored: true
            }
            Item {
                width: parent.width
                height: Math.max(start.height, target.height)
                component End: Column {
                    property alias weight: weight.text
                    property alias day: day.text
                    property int side: Text.AlignLeft
                    AppText { id: weight; width: parent.width; style: "headlineEmphasized"; horizontalAlignment: parent.side }
                    AppText { id: day; width: parent.width; style: "subheadline"; color: Theme.solid.neutral600; horizontalAlignment: parent.side }
                }
                End { id: start; width: parent.width / 2; weight: root.plan.startWeight; day: root.plan.startDay }
                End { id: target; x: parent.width / 2; width: parent.width / 2; side: Text.AlignRight; weight: root.plan.targetWeight; day: root.plan.targetDay }
            }
        }
        Column {
            id: lines
            x: root.isWide ? way.width + 16 : 0
            y: root.isWide ? Math.max(0, (way.height - height) / 2) : way.height + 16
            width: parent.width - x
            spacing: 16
            Repeater {
                model: root.plan.progress
                PlanLine { required property string modelData; title: modelData }
            }
        }
    }
}
