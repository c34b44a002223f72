import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// Asks in how many weeks the target weight is to be reached, and says what that means.
ProfileInput {
    id: root

    // An OnboardingGoalItem; -1 while there is none
    property alias goal: time.goal
    property alias weeks: time.weeks
    // Nothing is said of weeks that can't be chosen.
    readonly property real verdictOpacity: ruler.tellsLimits ? 0 : 1
    readonly property color bucketColor: time.tone === IdealWeightModel.Critical ? Theme.semantic.status.critical
                                         : time.tone === IdealWeightModel.Warning ? Theme.semantic.status.warning
                                         : [Theme.blue.blue900, Theme.brand.brand500, Theme.semantic.status.warning][time.bucket]

    signal validated(int weeks)
    // The story of this name is opened.
    signal learnMore(string story)

    title: time.title
    subtitle: time.subtitle
    buttonText: isSheet ? qsTrId("common_validate") : qsTrId("onboarding.weightTarget.cta")
    bottomMargin: 24
    ruler: ruler
    onConfirmed: validated(time.weeks)

    TimeToGoal { id: time }
    Spacer { }
    Rectangle {
        Layout.alignment: Qt.AlignHCenter
        opacity: root.verdictOpacity
        implicitWidth: pill.width + 24
        implicitHeight: pill.height + 12
        radius: height / 2
        color: root.bucketColor
        Behavior on color { ColorAnimation { duration: Motion.reduced ? 0 : 200 } }
        AppText {
            id: pill
            anchors.centerIn: parent
            text: time.bucketTitle
            style: "calloutEmphasized"
            color: Theme.text.contrast
        }
    }
    StripPicker {
        id: ruler
        objectName: "ruler"
        Layout.fillWidth: true
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
        Layout.preferredHeight: 120
        focus: true
        accessibleName: root.title
        meaning: [time.weeklyChange, time.bucketTitle].join(", ")
        titleLabelColor: Theme.kit.gray9
        Component.onCompleted: {
            time.begin()
            config = Selectors.wholeNumbers(qsTrId("weeks"), time.weeks, 2, 52)
        }
        onValueSelected: value => time.weeks = value
    }
    AppText {
        Layout.fillWidth: true
        opacity: root.verdictOpacity
        text: time.weeklyChange
        color: Theme.solid.neutral600
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    Spacer { }
    AdviceCard {
        Layout.fillWidth: true
        enabled: !ruler.tellsLimits
        opacity: root.verdictOpacity
        symbol: time.tone === IdealWeightModel.Good ? "checkmark.circle.fill" : "exclamationmark.triangle.fill"
        symbolColor: root.bucketColor
        title: time.headline
        text: time.advice
        linkText: qsTrId("onboarding.weightTarget.learnMore")
        onLinkClicked: {
            root.learnMore(time.story)
            stories.show(time.story)
        }
    }
    StorySheet { id: stories }
}
