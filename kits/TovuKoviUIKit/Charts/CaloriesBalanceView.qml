import QtQuick
import DesignSystem
import TovuKoviUIKit

// What was eaten and what was spent on an average day of a week, and on which activities.
Column {
    id: root

    property alias date: balance.date
    property alias isLastSevenDays: balance.isLastSevenDays

    spacing: 12

    CaloriesBalanceViewViewModel { id: balance }

    component Bar: Column {
        property string caption
        property string figure
        property real share
        property alias content: bar.data
        property alias color: bar.color

        width: root.width
        spacing: 4
        AppText { text: parent.caption; style: "callout"; color: Theme.text.secondary }
        Row {
            spacing: 3
            AppText { id: number; text: parent.parent.figure; style: "title3Emphasized" }
            AppText { anchors.baseline: number.baseline; text: balance.unit; style: "callout"; color: Theme.text.tertiary }
        }
        Rectangle {
            id: bar
            width: root.width * parent.share
            height: 8
            radius: 4
            color: "transparent"
        }
    }

    Bar {
        caption: balance.intakeTitle
        figure: balance.intake
        share: balance.intakeRatio
        color: Theme.semantic.status.success
    }
    Bar {
        id: spent
        caption: qsTrId("profile.caloriesBalance.expenditure")
        figure: balance.expenditure
        share: balance.expenditureRatio
        content: Row {
            spacing: 2
            Repeater {
                model: balance.parts
                Rectangle {
                    required property caloriesBalancePart modelData
                    width: Math.max(0, root.width * spent.share * modelData.share - parent.spacing)
                    height: 8
                    radius: 4
                    color: Qt.alpha(Theme.kit[modelData.color], modelData.strength)
                }
            }
        }
    }
    Flow {
        width: parent.width
        spacing: 16
        Repeater {
            model: balance.parts
            Column {
                id: part
                required property caloriesBalancePart modelData
                spacing: 4
                Row {
                    spacing: 4
                    Rectangle { anchors.verticalCenter: parent.verticalCenter; width: 8; height: 8; radius: 4; color: Qt.alpha(Theme.kit[part.modelData.color], part.modelData.strength) }
                    AppText { text: part.modelData.name; style: "subheadline"; color: Theme.text.secondary }
                }
                AppText { text: part.modelData.energy + " " + balance.unit; style: "headline" }
            }
        }
    }
    AppText { width: parent.width; text: balance.description; style: "body"; wrapMode: Text.Wrap }
}
