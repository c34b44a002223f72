import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// For testers: the way into the questionnaire as pages below a clear bar, which cross-fade.
NavStack {
    id: root

    readonly property string title: "Start page"

    transition: NavStack.Fade
    initialItem: StartPage {
        picture: "Common/logo-nutrition"
        markedText: qsTrId("onboarding.intro.title")
        subtitle: qsTrId("onboarding.intro.subtitle")
        buttonTitle: qsTrId("onboarding.intro.getStarted")
        onNext: root.push(second)
    }
    Component {
        id: second
        StartPage {
            picture: "Onboarding/pellix-meals"
            markedText: qsTrId("onboarding.nomivoInfos.title")
            buttonTitle: qsTrId("common_action_close")
            onNext: SheetStack.dismiss()
        }
    }

    component StartPage: NavPage {
        id: page

        property alias picture: image.name
        property alias markedText: heading.markedText
        property alias subtitle: text.text
        property alias buttonTitle: button.text

        signal next()

        borderColor: "transparent"
        titleColor: "transparent"
        extendsBelowBar: true
        leading: CloseButton { visible: page.StackView.index === 0 }

        Column {
            anchors.centerIn: parent
            width: Math.min(parent.width - 40, 400)
            spacing: 16
            Picture { id: image; anchors.horizontalCenter: parent.horizontalCenter; width: 200; height: 120 }
            EmphasizedText { id: heading; width: parent.width; style: "title1"; emphasisColor: Theme.brand.brand500; horizontalAlignment: Text.AlignHCenter }
            AppText { id: text; width: parent.width; visible: text; color: Theme.solid.neutral700; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.Wrap }
        }
        ContinueButton {
            id: button
            objectName: "start"
            width: Math.min(parent.width - 40, 400)
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 32 }
            onClicked: page.next()
        }
    }
}
