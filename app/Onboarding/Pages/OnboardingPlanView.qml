import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Onboarding
import Nomivo.Views

// The plan that the answers come to.
OnboardingStep {
    id: root

    readonly property personalPlan plan: PersonalPlans.of(coordinator)

    background: Theme.background.primary
    bottomMargin: 16
    bottomBar: [
        ContinueButton { text: qsTrId("onboarding.plan.confirm"); onClicked: root.next() },
        LaterButton {
            visible: root.coordinator.context === OnboardingCoordinatorViewModel.RecalculatePlan
            text: qsTrId("onboarding.plan.keepOld")
            onClicked: root.coordinator.cancel()
        }
    ]

    Column {
        Layout.fillWidth: true
        Layout.topMargin: root.topInset > 0 ? 0 : 28 // else below the bar
        Layout.bottomMargin: 12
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
            style: "title2"
            emphasisColor: Theme.brand.brand500
            horizontalAlignment: Text.AlignHCenter
            Accessible.role: Accessible.Heading
            Accessible.name: root.plan.promise.replace(/\*\*/g, "")
        }
        AppText {
            width: parent.width
            visible: text
            text: root.plan.goalDate
            style: "headline"
            horizontalAlignment: Text.AlignHCenter
        }
    }
    AdviceCard {
        objectName: "caution"
        Layout.fillWidth: true
        visible: root.plan.caution
        symbol: "exclamationmark.triangle.fill"
        symbolColor: Theme.semantic.status.critical
        text: root.plan.caution
        linkText: root.plan.reconsiderText
        onLinkClicked: root.coordinator.goBackTo(root.plan.reconsideredPage)
    }
    DailyNutritionCard { }
    PlanCard {
        visible: root.plan.curve
        title: qsTrId("onboarding.plan.howYouProgress")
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
        Repeater {
            model: root.plan.progress
            PlanLine { required property string modelData; title: modelData }
        }
    }
    PlanCard {
        title: qsTrId("onboarding.plan.mealsPlanning")
        Row {
            id: meals
            width: parent.width
            visible: root.plan.meals.length
            Repeater {
                model: root.plan.meals
                Column {
                    id: meal
                    required property planMeal modelData
                    width: meals.width / root.plan.meals.length
                    spacing: 8
                    Picture {
                        anchors.horizontalCenter: parent.horizontalCenter
                        width: Math.min(80, parent.width - 8)
                        height: width
                        name: meal.modelData.picture
                    }
                    AppText {
                        width: parent.width
                        text: meal.modelData.title
                        style: "subheadlineEmphasized"
                        horizontalAlignment: Text.AlignHCenter
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
        Column {
            width: parent.width
            spacing: 10
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.getYourPlan") }
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.cook") }
            PlanLine { title: qsTrId("onboarding.plan.mealsPlanning.balancedDiet") }
            PlanLine { title: root.plan.exclusions }
        }
    }
    PlanCard {
        title: qsTrId("onboarding.plan.tailored")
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
    PlanCard {
        title: qsTrId("onboarding.plan.dailyHydration")
        Item {
            width: parent.width
            height: 84
            AppText { id: water; anchors.verticalCenter: parent.verticalCenter; text: root.plan.water; style: "title1" }
            AppText {
                anchors { left: water.right; leftMargin: 4; baseline: water.baseline }
                text: root.plan.waterUnit
                style: "headline"
                color: Theme.solid.neutral600
            }
            Picture { anchors.right: parent.right; width: 122; height: 84; name: "Onboarding/water"; Accessible.ignored: true }
        }
    }
    PlanCard {
        title: qsTrId("onboarding.plan.howToReach")
        PlanLine { emoji: "🍏"; title: qsTrId("onboarding.plan.trackFood") }
        PlanLine { emoji: "📊"; title: qsTrId("onboarding.plan.followCalorie") }
        PlanLine { emoji: "⚖️"; title: qsTrId("onboarding.plan.balanceMacros") }
        PlanLine { emoji: "💧"; title: qsTrId("onboarding.plan.stayHydrated") }
    }
    AppText {
        Layout.fillWidth: true
        Layout.topMargin: 20
        text: qsTrId("onboarding.plan.balanceFooter")
        style: "callout"
        color: Theme.solid.neutral600
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    AppText {
        Layout.fillWidth: true
        Layout.topMargin: 24
        visible: reviews.reviews.some(review => review.author)
        text: qsTrId("onboarding.plan.lovedByUsers")
        style: "title3"
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    OnboardingReviewCarousel {
        id: reviews
        Layout.fillWidth: true
        Layout.topMargin: 12
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
    }
}
