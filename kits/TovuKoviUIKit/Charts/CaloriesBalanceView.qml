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

        width: root.width
        spacing: 4
        AppText { text: parent.caption.toUpperCase(); style: "caption"; color: Theme.kit.gray6 }
        Row {
            spacing: 3
            AppText { id: number; text: parent.parent.figure; style: "title4"; color: Theme.kit.gray9 }
            AppText { anchors.baseline: number.baseline; text: balance.unit; style: "subheadline"; color: Theme.kit.gray9 }
        }
        Rectangle {
            id: bar
            width: root.width * parent.share
            height: 8
            radius: 4
            color: Theme.kit.gray3
        }
    }

    Bar { caption: qsTrId("profile.caloriesBalance.intake"); figure: balance.intake; share: balance.intakeRatio }
    Bar {
        id: spent
        caption: qsTrId("profile.caloriesBalance.expenditure")
        figure: balance.expenditure
        share: balance.expenditureRatio
        content: Row {
            Repeater {
                model: balance.parts
                Rectangle {
                    required property caloriesBalancePart modelData
                    width: root.width * spent.share * modelData.share
                    height: 8
                    color: Theme.kit[modelData.color]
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
                    Rectangle { anchors.verticalCenter: parent.verticalCenter; width: 8; height: 8; radius: 4; color: Theme.kit[part.modelData.color] }
                    AppText { text: part.modelData.name.toUpperCase(); style: "caption"; color: Theme.kit.gray6 }
                }
                AppText { text: part.modelData.energy + " " + balance.unit; style: "title4"; color: Theme.kit.gray9 }
            }
        }
    }
    AppText { width: parent.width; text: balance.description; style: "body"; wrapMode: Text.Wrap }
}
