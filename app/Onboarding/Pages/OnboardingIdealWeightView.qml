import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// Asks for the weight to reach, and says at once how healthy it is.
OnboardingStep {
    id: root

    readonly property bool isMetric: BodyInputs.usesMetricWeight()
    property alias weight: ideal.weight
    readonly property color verdictColor: ideal.tone === IdealWeightModel.Good ? Theme.brand.brand500
                                          : ideal.tone === IdealWeightModel.Critical ? Theme.semantic.status.critical
                                                                                     : Theme.semantic.status.warning

    answer: "weight"
    ruler: ruler
    lead: header

    bottomBar: ContinueButton {
        onClicked: root.next(root.coordinator.setTargetWeight(ideal.weight))
    }

    IdealWeightModel { id: ideal }
    OnboardingHeader {
        id: header
        title: qsTrId("onboarding.idealWeight.title")
        subtitle: qsTrId("onboarding.idealWeight.subtitle")
        isBeside: root.isWide
    }
    ColumnLayout {
        Layout.fillWidth: true
        Layout.fillHeight: !root.isWide
        Layout.preferredWidth: 1
        spacing: 0
        Spacer { minimum: 4 }
        Rectangle {
            Layout.alignment: Qt.AlignHCenter
            Layout.bottomMargin: ruler.tellsLimits ? 32 : 8 // above what can be chosen
            opacity: ruler.isReady ? 1 : 0
            implicitWidth: pill.width + 24
            implicitHeight: pill.height + 12
            radius: height / 2
            color: root.verdictColor
            Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 200 } }
            AppText {
                id: pill
                anchors.centerIn: parent
                text: ideal.pill
                style: "calloutEmphasized"
                color: Theme.text.contrast
            }
        }
        RulerPicker {
            id: ruler
            objectName: "ruler"
            Layout.fillWidth: true
            Layout.leftMargin: -root.horizontalPadding
            Layout.rightMargin: -root.horizontalPadding
            Layout.preferredHeight: root.WindowPosture.low ? lowest : root.visibleHeight < 540 ? 224 : 240
            focus: true
            accessibleName: qsTrId("onboarding.idealWeight.title")
            meaning: ideal.pill
            Component.onCompleted: {
                ideal.begin(root.coordinator.goal)
                config = Selectors.weight(root.isMetric, ideal.weight, ideal.currentWeight, qsTrId("settings_targetWeight_current"))
            }
            onValueSelected: value => ideal.weight = BodyInputs.kilograms(value, root.isMetric)
        }
        Spacer { minimum: 8 }
        AdviceCard {
            Layout.fillWidth: true
            Layout.bottomMargin: root.isWide ? 0 : 16
            enabled: !ruler.tellsLimits // Nothing is said of a weight that can't be chosen.
            opacity: enabled ? 1 : 0
            symbol: ideal.tone <= IdealWeightModel.Careful ? "checkmark.circle.fill" : "exclamationmark.triangle.fill"
            symbolColor: root.verdictColor
            title: ideal.title
            text: ideal.advice
            linkText: qsTrId("onboarding.idealWeight.learnMore")
            onLinkClicked: {
                root.coordinator.reportStory("idealWeight")
                stories.show("idealWeight")
            }
        }
    }
    StorySheet { id: stories }
}
