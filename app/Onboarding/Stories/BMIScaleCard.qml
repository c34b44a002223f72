import QtQuick
import DesignSystem
import Nomivo.Onboarding

// The bands of the body mass index and where one ends and the next begins.
CardSurface {
    id: root

    readonly property var bands: [
        { name: qsTrId("onboarding.idealWeightStory.bmi.underweight"), color: Theme.default.blue },
        { name: qsTrId("onboarding.idealWeightStory.bmi.healthy"), color: Theme.semantic.goal },
        { name: qsTrId("onboarding.idealWeightStory.bmi.overweight"), color: Theme.default.orange2 },
        { name: qsTrId("onboarding.idealWeightStory.bmi.obese"), color: Theme.default.orange },
        { name: qsTrId("onboarding.idealWeightStory.bmi.extremelyObese"), color: Theme.semantic.status.critical }
    ]
    readonly property real cell: (width - 32 - 2 * 4) / 5

    implicitHeight: column.height + 32
    radius: 24

    Column {
        id: column
        x: 16
        y: 16
        width: parent.width - 32
        spacing: 8

        AppText { text: qsTrId("onboarding.idealWeightStory.bmi.label"); style: "bodyLarge" }
        Item {
            width: parent.width
            height: childrenRect.height
            Row {
                spacing: 2
                Repeater {
                    id: names
                    model: root.bands
                    AppText {
                        required property var modelData
                        width: root.cell
                        height: names.tallest
                        text: modelData.name
                        style: "footnote"
                        color: Theme.solid.neutral700
                        horizontalAlignment: Text.AlignHCenter
                        verticalAlignment: Text.AlignBottom
                        wrapMode: Text.Wrap
                    }
                    readonly property real tallest: {
                        let height = 0
                        for (let i = 0; i < count; ++i)
                            height = Math.max(height, itemAt(i)?.implicitHeight ?? 0)
                        return height
                    }
                }
            }
        }
        Row {
            spacing: 2
            Repeater {
                model: root.bands
                Rectangle {
                    required property var modelData
                    width: root.cell
                    height: 11
                    radius: 5.5
                    color: modelData.color
                }
            }
        }
        Item {
            width: parent.width
            height: 16
            Repeater {
                model: OnboardingStories.bodyMassLimits
                AppText {
                    required property string modelData
                    required property int index
                    x: (index + 1) * (root.cell + 2) - 1 - width / 2
                    text: modelData
                    style: "subheadline"
                    color: Theme.solid.neutral700
                }
            }
        }
    }
}
