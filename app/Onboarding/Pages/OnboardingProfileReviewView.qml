import QtQuick
import QtQuick.Layouts
import Nomivo.Onboarding
import Nomivo.Views

// What the plan rests on, to be checked before it is made anew.
OnboardingStep {
    id: root

    lead: header
    bottomBar: ContinueButton { onClicked: root.next() }

    OnboardingHeader { id: header; title: qsTrId("settings_recalculate_plan_profile_title"); isBeside: root.isWide }
    RouteView {
        name: "profileDetails"
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        Layout.topMargin: root.isWide ? 0 : 32
        Layout.bottomMargin: root.isWide ? 0 : 24
        Layout.preferredHeight: item ? item.implicitHeight : 0
    }
    Spacer { visible: !root.isWide }
}
