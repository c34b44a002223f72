import QtQuick
import DesignSystem
import "../frame"

Column {
    id: root

    property var values: ["1,840", "1,290", "935", "1,000"]
    property int turn: 0

    spacing: 24

    Example {
        label: "Figures roll when they change"
        Row {
            RollingNumber { id: number; text: root.values[root.turn % root.values.length] }
            AppText {
                y: number.baselineOffset - baselineOffset
                text: " kcal"
                style: "headline"
                color: Theme.text.tertiary
            }
        }
        AppButton { width: 160; small: true; text: "Next value"; onClicked: root.turn++ }
    }
    Example {
        label: "Digits are equally wide"
        Column {
            Repeater {
                model: ["1,111", "8,888", "70.4", "11.1"]
                AppText { required property string modelData; text: modelData; style: "title2Emphasized"; anchors.right: parent.right }
            }
        }
    }
    Example {
        label: "Loading"
        Item {
            width: parent.width; height: card.height
            Skeleton.active: true
            CardSurface { anchors.fill: parent }
            Column {
                id: card
                padding: 16
                spacing: 4
                AppText { text: "Weight"; style: "calloutEmphasized" }
                RollingNumber { text: "70.4" }
                AppText { width: 300; wrapMode: Text.Wrap; text: "You are on your way: 1.2 kg since the first of the month, and 3.4 kg to go." }
            }
        }
    }
}
