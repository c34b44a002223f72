import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit
import Nomivo.Profile

// What was eaten and burned in a week, and from what.
NavPage {
    id: root

    readonly property CaloriesBalanceViewModel viewModel: CaloriesBalanceViewModel {
        onWeekChanged: placing.start()
        onRowWanted: row => list.show(row)
    }

    Later { id: placing; onTriggered: list.positionViewAtBeginning() }

    title: viewModel.title
    backgroundColor: Theme.background.primary

    Rectangle { anchors.fill: parent; color: Theme.background.primary }
    TopCalendarView {
        id: strip
        width: parent.width
        pager: root.viewModel.pager
        selectedDate: root.viewModel.selectedDate
        onDayClicked: day => root.viewModel.select(day)
    }
    ListView {
        id: list

        // Glides to where the row stands at the top.
        function show(row) {
            const from = contentY
            positionViewAtIndex(row, ListView.Beginning)
            glide.to = contentY
            contentY = from
            glide.restart()
        }

        objectName: "summaries"
        anchors { top: strip.bottom; topMargin: 8; bottom: parent.bottom }
        width: parent.width
        clip: true
        model: root.viewModel.summaries
        leftMargin: 16
        bottomMargin: 24
        boundsBehavior: Flickable.DragOverBounds
        ScrollBar.vertical: PageScrollBar { }
        onMovementStarted: glide.stop()
        NumberAnimation { id: glide; target: list; property: "contentY"; duration: Motion.reduced ? 0 : 250; easing.type: Easing.OutCubic }

        header: Column {
            width: list.width - 32
            topPadding: 8
            CaloriesBalanceView {
                objectName: "weekBalance"
                width: parent.width
                date: root.viewModel.selectedDate
            }
            AppText {
                topPadding: 24
                visible: list.count > 0
                text: qsTrId("profile.caloriesBalance.summary")
                style: "title3"
                Accessible.role: Accessible.Heading
            }
        }
        delegate: ActivitySummaryCell { width: list.width - 32 }
    }
}
