import QtQuick
import DesignSystem
import Nomivo.Onboarding

// What the plan was made of.
PlanCard {
    id: root

    required property personalPlan plan

    title: qsTrId("onboarding.plan.tailored")

    PlanLines {
        Repeater {
            model: root.plan.details
            PlanLine {
                required property planDetail modelData
                emoji: modelData.emoji
                title: modelData.title
                detail: modelData.detail
            }
        }
    }
}
