import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.AdventCalendar
import Nomivo.Views

// The step that is on screen, and the sheet over it. The last one stays while everything leaves.
FocusScope {
    id: root

    property bool isSettled: false // nothing grows or shrinks around it
    readonly property bool moves: isSettled && !sheet.isOpen

    function showStep() {
        if (Advent.step === Advent.DailyGift)
            stack.replace(null, gift, { number: Advent.giftDay })
        else if (Advent.isOpen)
            stack.replace(null, Advent.step === Advent.Welcome ? welcome : calendar)
    }

    Component.onCompleted: showStep()

    StackView {
        id: stack
        anchors.fill: parent
        focus: true
        replaceEnter: Transition {
            NumberAnimation { property: "opacity"; from: 0; to: 1; duration: Motion.reduced ? 0 : 350; easing.type: Easing.InOutQuad }
        }
        replaceExit: Transition {
            NumberAnimation { property: "opacity"; from: 1; to: 0; duration: Motion.reduced ? 0 : 350; easing.type: Easing.InOutQuad }
        }
        onCurrentItemChanged: if (currentItem) currentItem.forceActiveFocus()
    }
    Connections {
        target: Advent
        function onStepChanged() { root.showStep() }
    }
    Component { id: welcome; AdventWelcomeView { moves: root.moves } }
    Component { id: calendar; AdventCalendarDetailView { moves: root.moves; coordinator: sheet.coordinator } }
    Component { id: gift; AdventDailyGiftView { moves: root.moves; coordinator: sheet.coordinator } }
    RouteSheet {
        id: sheet
        coordinator: RecipesCoordinatorViewModel { }
        onClosed: Advent.showPendingGift()
    }
}
