import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Views
import Nomivo.WeeklyRecap

// What can be done on the present page: go on, and on some pages something more.
Item {
    id: root

    required property RecapStore store
    // Texts run out under the buttons.
    property bool covers: false
    // The last page, too, has a button that leads back.
    property bool turnsBack: false
    // On, from the page that is shown
    signal forwarded()

    readonly property string page: store.currentPage
    readonly property recapChoices choices: store.choices
    readonly property bool isStart: page === "intro" || page === "starterIntro"
    readonly property bool isEnd: page === "summary"
    readonly property bool hasNothing: page === "starterTip" || page === "offline"
    // What leads on. It has the keyboard, so that Return never closes a recap that has just begun. Where something is
    // chosen, the page has it.
    readonly property Item main: isStart ? start : isEnd || hasNothing || page === "weightLog" ? null : next
    onMainChanged: keyboard.start()

    implicitHeight: 190

    Later { id: keyboard; onTriggered: if (root.visible) root.main?.forceActiveFocus(Qt.OtherFocusReason) }
    LowerFade {
        anchors.fill: parent
        anchors.topMargin: root.isEnd || root.page === "weightLog" ? 0 : 70
        shown: root.covers && !root.hasNothing
    }

    Part {
        shown: root.isStart
        PlainButton {
            id: start
            objectName: "startRecap"
            Layout.alignment: Qt.AlignHCenter
            Layout.bottomMargin: 14
            padding: 8
            text: qsTrId("recap.start.spoken")
            onClicked: root.store.next()
            contentItem: ColumnLayout {
                spacing: 10
                RecapText { text: qsTrId("recap.start"); face: "extraBold"; size: 19; color: Theme.brand.brand500 }
                Arrow { Layout.alignment: Qt.AlignHCenter; size: 46; color: Theme.brand.brand500; bounces: start.visible }
            }
            FocusRing { shown: start.visualFocus; radius: 20 }
        }
    }
    Part {
        shown: !root.isStart && !root.isEnd && !root.hasNothing
        RecapButton {
            objectName: "logWeight"
            Layout.fillWidth: false
            Layout.preferredWidth: Math.min(root.width, 430) - 40
            Layout.alignment: Qt.AlignHCenter
            visible: root.page === "weightLog"
            ready: root.choices.hasWeight
            text: qsTrId("recap.weightLog.log")
            onClicked: Storing.succeeded(root.store.submitWeight())
        }
        PlainButton {
            id: next
            readonly property int last: root.store.pages.count - 1
            objectName: "nextPage"
            Layout.alignment: Qt.AlignHCenter
            Layout.bottomMargin: 4
            padding: 8
            leftPadding: 20
            rightPadding: 20
            text: qsTrId("recap.next.spoken").arg(root.store.index).arg(last)
            onClicked: root.forwarded()
            contentItem: ColumnLayout {
                spacing: 6
                RecapText { text: root.store.index + "/" + next.last; face: "bold"; size: 15; color: Theme.text.tertiary }
                Arrow { Layout.alignment: Qt.AlignHCenter; size: 28; color: Theme.text.tertiary }
            }
            // Readable over plates, too
            background: RoundedBox {
                radius: 24
                color: Qt.alpha(Theme.background.primary, 0.9)
                opacity: root.page === "meals" ? 1 : 0
                Behavior on opacity { EaseMotion { } }
            }
            FocusRing { shown: next.visualFocus; radius: 20 }
        }
    }
    Part {
        shown: root.isEnd
        RecapButton {
            objectName: "addToWeek"
            visible: !root.choices.isReplay
            ready: !root.choices.added && root.choices.focus.length + root.choices.recos.length > 0
            hint: qsTrId("recap.summary.selectFirst")
            text: root.choices.added ? qsTrId("recap.summary.added") : qsTrId("recap.summary.add")
            onClicked: Storing.succeeded(root.store.addToWeek())
        }
        RowLayout {
            Layout.bottomMargin: 16
            spacing: 10
            GlassButton {
                objectName: "previousPage"
                visible: root.turnsBack
                size: GlassButton.Regular
                symbol: "chevron.left"
                text: qsTrId("calendar.previous")
                onClicked: root.store.goBy(-1)
            }
            RecapButton {
                objectName: "done"
                quiet: true
                text: root.choices.isReplay ? qsTrId("common_action_close") : qsTrId("rate.done")
                onClicked: root.store.close()
            }
        }
    }

    component Part: ColumnLayout {
        property bool shown
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom }
        width: Math.min(root.width, 430) - 40
        spacing: 10
        opacity: shown ? 1 : 0
        visible: opacity > 0
        enabled: shown
        Behavior on opacity { EaseMotion { } }
    }
    component Arrow: Rectangle {
        id: arrow
        property real size
        property bool bounces: false
        property real dip: 0
        implicitWidth: size
        implicitHeight: size
        radius: size / 2
        AppIcon {
            anchors.centerIn: parent
            anchors.verticalCenterOffset: arrow.dip
            name: "arrow.down"
            size: arrow.size * 0.6
            color: Theme.text.contrast
        }
        SequentialAnimation on dip {
            running: arrow.bounces && arrow.WindowPosture.seen && !Motion.reduced
            loops: Animation.Infinite
            PauseAnimation { duration: 1800 }
            NumberAnimation { to: 4; duration: 180; easing.type: Easing.OutQuad }
            NumberAnimation { to: 0; duration: 420; easing.type: Easing.OutBounce }
        }
    }
}
