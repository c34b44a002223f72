import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Onboarding
import Nomivo.Views

// The plan that the answers come to: card below card, or all at once in a wide window.
OnboardingStep {
    id: root

    readonly property personalPlan plan: PersonalPlans.of(coordinator)

    Accessible.name: plan.promise.replace(/\*\*/g, "")
    wideWidth: 1200
    sharesBar: isWide
    columnSpacing: 16
    background: Theme.background.primary
    bottomMargin: 16
    // Enter that was meant for the page before doesn't take a plan that nobody has seen.
    mainButton: seeing.running ? null : confirm
    // Whoever clicks on from page to page doesn't meet the way back where the way on was. That is somewhere in the right
    // column of a wide window, and at the very end of a narrow one.
    bottomBar: Item {
        width: parent.width
        height: confirm.height + (keep.visible && !root.isWide ? keep.height + 12 : 0)
        LaterButton {
            id: keep
            x: root.isWide ? -width - root.columnSpacing : 0
            height: root.isWide ? confirm.height : implicitHeight
            visible: root.coordinator.context === OnboardingCoordinatorViewModel.RecalculatePlan
            text: qsTrId("onboarding.plan.keepOld")
            onClicked: root.coordinator.cancel()
        }
        ContinueButton { id: confirm; anchors.bottom: parent.bottom; text: qsTrId("onboarding.plan.confirm"); onClicked: root.next() }
    }

    Timer { id: seeing; interval: 1000; running: true }

    Loader {
        Layout.fillWidth: true
        Layout.columnSpan: root.isWide ? 2 : 1
        sourceComponent: root.isWide ? beside : below
    }

    component Promise: PlanPromise {
        plan: root.plan
        style: root.isWide && !root.WindowPosture.low ? "title1" : "title2"
        Layout.fillWidth: true
        Layout.topMargin: root.isWide && !root.WindowPosture.low ? 28 : 0
        Layout.bottomMargin: 12
    }
    component Caution: AdviceCard {
        objectName: "caution"
        Layout.fillWidth: true
        visible: root.plan.caution
        symbol: "exclamationmark.triangle.fill"
        symbolColor: Theme.semantic.status.critical
        text: root.plan.caution
        linkText: root.plan.reconsiderText
        onLinkClicked: root.coordinator.goBackTo(root.plan.reconsideredPage)
    }
    component Footer: AppText {
        Layout.fillWidth: true
        Layout.topMargin: 20
        text: qsTrId("onboarding.plan.balanceFooter")
        style: "callout"
        color: Theme.solid.neutral600
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
    component Reviews: OnboardingReviewCarousel {
        Layout.fillWidth: true
        Layout.topMargin: 12
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
    }
    component Side: ColumnLayout {
        Layout.preferredWidth: 1
        Layout.alignment: Qt.AlignTop
        spacing: 0
    }
    Component {
        id: below
        ColumnLayout {
            spacing: 0
            Promise { }
            Caution { }
            DailyNutritionCard { }
            ProgressCard { plan: root.plan }
            MealsCard { plan: root.plan }
            PersonCard { plan: root.plan }
            WaterCard { plan: root.plan }
            HabitsCard { }
            Footer { }
            AppText {
                Layout.fillWidth: true
                Layout.topMargin: 24
                visible: reviews.reviews.some(review => review.author)
                text: qsTrId("onboarding.plan.lovedByUsers")
                style: "title3"
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.Wrap
            }
            Reviews { id: reviews }
        }
    }
    Component {
        id: beside
        RowLayout {
            id: sides
            // The water has no room beside the day's nutrition.
            readonly property bool isTight: width < 1100
            spacing: root.columnSpacing
            Side {
                Promise { }
                Caution { }
                ProgressCard { plan: root.plan }
                WaterCard { visible: sides.isTight; plan: root.plan }
                Reviews { }
                Footer { Layout.topMargin: 4 }
            }
            Side {
                RowLayout {
                    Layout.fillHeight: false
                    spacing: 12
                    DailyNutritionCard { Layout.preferredWidth: 3; Layout.fillHeight: true }
                    WaterCard { visible: !sides.isTight; plan: root.plan; Layout.preferredWidth: 2; Layout.fillHeight: true }
                }
                MealsCard { plan: root.plan }
                PersonCard { plan: root.plan }
                HabitsCard { }
            }
        }
    }
}
