import QtQuick
import QtQuick.Controls.Basic
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// The page behind a card: the figure, the chart and the way to other days, and what they are made of, which stands
// below or, in a wide sheet, beside them.
NavPage {
    id: root

    required property TrendGraph viewModel
    // Between the figure and the chart, in the place of the chart, below it, and to other days.
    property Component filters
    property Component chart: weekChart
    property Component legend
    property Component paging: Component { TrendWeekPagerBar { graph: root.viewModel } }
    // In the place of the journal
    property Component body
    property string emptyText: qsTrId("Trends.noData")
    // What a page says on which there is nothing, and the button that begins it. While there never was anything, both
    // stand in the place of the chart.
    property bool isEmpty: viewModel.journal.count === 0
    property string journalHint: qsTrId("Trends.journal.empty")
    property string beginHint
    property string beginText
    readonly property SheetCoordinator coordinator: SheetCoordinator { }
    readonly property Component weekChart: Component {
        TrendChart {
            graph: root.viewModel
            beginHint: root.beginHint
            beginText: root.beginText
            onBeginWanted: button => root.beginWanted(button)
        }
    }

    readonly property bool isSideBySide: WindowPosture.wide && width > 540
    property real narrowChartHeight: 220

    // A click on an entry that can be opened
    signal entryOpened(trendJournalRow row)
    signal beginWanted(Item button)

    // All pages are as high as the window lets them, but their charts keep the shape of one.
    implicitHeight: isSideBySide ? Math.min(Window.height - 64, Math.round(0.8 * beside.width) + 307) : 0
    title: viewModel.title
    backgroundColor: Theme.background.secondary
    leading: CloseButton { }
    flickable: list

    Component {
        id: head
        Item {
            implicitHeight: figures.implicitHeight + 24
            ColumnLayout {
                id: figures
                anchors { fill: parent; leftMargin: 16; rightMargin: 16; topMargin: 8; bottomMargin: 16 }
                spacing: 16
                TrendSummaryView {
                    objectName: "summary"
                    Layout.fillWidth: true
                    summary: root.viewModel.summary
                    emptyText: root.emptyText
                }
                Loader { Layout.fillWidth: true; active: root.filters; visible: active; sourceComponent: root.filters }
                Loader {
                    Layout.fillWidth: true
                    Layout.fillHeight: true // what the others leave it
                    Layout.minimumHeight: Math.max(root.isSideBySide ? 180 : root.narrowChartHeight, implicitHeight)
                    Layout.preferredHeight: Layout.minimumHeight
                    sourceComponent: root.chart
                }
                Loader { Layout.fillWidth: true; active: root.legend && !root.viewModel.isEmpty; visible: active; sourceComponent: root.legend }
                Loader { Layout.fillWidth: true; sourceComponent: root.paging }
            }
        }
    }

    // What stood beside the journal stands above it in a narrow window.
    onIsSideBySideChanged: placing.start()
    Later { id: placing; onTriggered: list.positionViewAtBeginning() }

    Rectangle { anchors.fill: parent; color: Theme.background.primary }
    Rectangle {
        id: beside
        width: root.isSideBySide ? Math.max(root.width / 2, root.width - 440) : 0
        height: parent.height
        visible: root.isSideBySide
        color: Theme.background.secondary
        ScrollPage {
            anchors.fill: parent
            contentHeight: sideHead.height
            Loader {
                id: sideHead
                width: parent.width
                height: Math.max(beside.height, implicitHeight)
                active: root.isSideBySide
                sourceComponent: head
            }
        }
        Rectangle { anchors.right: parent.right; width: 1; height: parent.height; color: Theme.border.separator }
    }
    ListView {
        id: list
        objectName: "journal"
        anchors { fill: parent; leftMargin: beside.width }
        model: root.viewModel.journal
        currentIndex: -1 // else the first entry takes the keyboard from the chart when it comes
        delegate: frames.areOver ? entry : null
        bottomMargin: 24
        boundsBehavior: Flickable.DragOverBounds
        cacheBuffer: 0
        ScrollBar.vertical: PageScrollBar { }
        Component.onCompleted: positionViewAtBeginning()

        header: Item {
            width: list.width
            implicitHeight: below.y + below.height
            onHeightChanged: if (list.contentY <= list.originY + 60 && !list.moving) placing.start()

            // Also above the page, when it is pulled down
            Rectangle { y: -1000; width: parent.width; height: below.y + 1000; visible: topHead.active; color: Theme.background.secondary }
            Loader { id: topHead; width: parent.width; active: !root.isSideBySide; sourceComponent: head }
            Hairline { y: below.y; width: parent.width; visible: topHead.active; color: Theme.border.separator }
            Column {
                id: below
                x: 16
                y: topHead.active ? topHead.height : 0
                width: parent.width - 32
                topPadding: 16
                spacing: 12
                AppText {
                    visible: !root.body
                    text: qsTrId("Trends.journal.title")
                    style: "title3Emphasized"
                    Accessible.role: Accessible.Heading
                }
                AppText {
                    width: parent.width
                    visible: root.isEmpty && text
                    text: root.journalHint
                    style: "callout"
                    color: Theme.text.secondary
                    wrapMode: Text.Wrap
                }
                Loader {
                    active: root.isEmpty && !root.viewModel.isEmpty && root.beginText
                    visible: active
                    sourceComponent: AppButton {
                        id: begin
                        objectName: "begin"
                        small: true
                        horizontalPadding: 24
                        text: root.beginText
                        onClicked: root.beginWanted(begin)
                    }
                }
                Loader { width: parent.width; active: root.body; visible: active; sourceComponent: root.body }
                Item { width: 1; height: 1 }
            }
        }
    }
    Component {
        id: entry
        TrendJournalEntry {
            width: list.width
            onClicked: root.entryOpened(row)
        }
    }
    // The figure and the chart don't wait for the entries below them, which come with the next frame.
    FirstFrames { id: frames }
    // What was added is seen at once.
    Connections {
        target: root.coordinator
        function onSheetChanged() { if (!root.coordinator.sheet) root.viewModel.reload() }
    }
    RouteSheet { coordinator: root.coordinator }
}
