import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The frame of every editor of the profile: a page of its own with its question, or the content of a sheet that has
// a title. An editor stores nothing. It hands out what was confirmed in validated(…), and its owner stores it.
OnboardingPage {
    id: root

    enum Presentation { Screen, Sheet }

    property int presentation: ProfileInput.Screen
    readonly property bool isSheet: presentation === ProfileInput.Sheet
    property string title
    property string subtitle
    // In place of the question, in a sheet
    property string footnote
    property alias buttonText: button.text
    property alias buttonEnabled: button.enabled
    property alias buttonSymbol: button.symbol
    default property alias input: place.data
    // Of what stands beside the question; that of its content, if not given
    property real wideHeight: -1

    signal confirmed()

    Accessible.ignored: isSheet // which has a title of its own
    SheetStack.scrollsItself: isSheet

    implicitHeight: place.implicitHeight + (footnote ? notes.implicitHeight + 16 : 0) + button.height + 24 + 36 + 8
    topInset: !isSheet ? 0 : WindowPosture.low ? 8 : 24
    isWide: !isSheet && width >= 640
    lead: header
    clip: isSheet && scrolls // a sheet may end above the window's edge
    bottomBar: ContinueButton {
        id: button
        text: root.isSheet ? qsTrId("common_action_save") : qsTrId("onboarding.common.continue")
        onClicked: root.confirmed()
    }

    OnboardingHeader {
        id: header
        visible: !root.isSheet
        title: root.title
        subtitle: root.subtitle
        isBeside: root.isWide
    }
    ColumnLayout {
        id: place
        Layout.fillWidth: true
        Layout.fillHeight: !root.isWide
        Layout.preferredHeight: root.isWide && root.wideHeight > 0 ? Math.min(root.wideHeight, root.visibleHeight) : -1
        Layout.preferredWidth: 1
        Layout.topMargin: root.isSheet || root.isWide ? 0 : 24
        spacing: 16
    }
    AppText {
        id: notes
        Layout.fillWidth: true
        Layout.topMargin: 16
        visible: root.isSheet && text
        text: root.footnote
        style: "callout"
        scalable: true
        color: Theme.text.tertiary
        horizontalAlignment: Text.AlignHCenter
        wrapMode: Text.Wrap
    }
}
