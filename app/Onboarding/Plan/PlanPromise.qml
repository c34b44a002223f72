import QtQuick
import DesignSystem
import Nomivo.Onboarding

// What the plan comes to: the weight, and the day on which it is reached.
Column {
    id: root

    required property personalPlan plan
    property string style: "title2"

    spacing: 12

    Rectangle {
        anchors.horizontalCenter: parent.horizontalCenter
        width: 48
        height: 48
        radius: 24
        color: root.plan.caution ? Theme.semantic.status.warning : Theme.brand.brand500
        AppIcon { anchors.centerIn: parent; name: root.plan.caution ? "exclamationmark.triangle.fill" : "checkmark"; size: 28; color: Theme.text.contrast }
    }
    AppText {
        width: parent.width
        text: root.plan.greeting
        color: Theme.solid.neutral700
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    EmphasizedText {
        width: parent.width
        markedText: root.plan.promise
        style: root.style
        emphasisColor: Theme.brand.brand500
        horizontalAlignment: Text.AlignHCenter
        Accessible.role: Accessible.Heading
    }
    AppText {
        width: parent.width
        visible: text
        text: root.plan.goalDate
        style: "headline"
        horizontalAlignment: Text.AlignHCenter
    }
}
