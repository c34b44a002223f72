import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The frame of a page that asks or explains one thing: a column that fills the height, or scrolls when it needs more,
// above a bar with the page's buttons. Where there is room for two columns, the page shows two items side by side: what
// it is about, and what there is to do, with the buttons below the latter.
//
//     OnboardingPage {
//         bottomBar: ContinueButton { onClicked: … }
//         OnboardingHeader { title: … }
//         Spacer { }
//     }
//
// Enter presses the bar's main button, wherever the keyboard is. It chooses the card that the keyboard is seen on while
// the button can't be pressed, or that it was moved to while nothing or another answer is chosen; unless that card was just
// taken back. Where the keyboard isn't seen yet, Enter only shows it: nobody means an answer that nothing points to.
FocusScope {
    id: root

    // The page's ground. Whoever shows the page paints it, so that it can reach further than the page.
    property color background: Theme.background.primary
    // Room that belongs to a bar above the page; the content scrolls away under it.
    property real topInset: 0
    // The content leaves the place of the bar's buttons free, so that it may begin beside them while it needs no scrolling.
    property bool sharesBar: false
    readonly property real inset: sharesBar && column.implicitHeight <= page.fullHeight ? 0 : topInset
    property real horizontalPadding: 16
    property real bottomMargin: 0
    property real heroRoomWhenScrolling: 0
    property alias spacing: column.rowSpacing
    property bool isWide: width >= 640
    // How much of a wide window the page takes
    property real wideWidth: 1040
    // Of one of the two columns
    readonly property real columnWidth: isWide ? (width - 2 * horizontalPadding - column.columnSpacing) / 2 : width - 2 * horizontalPadding
    // The item of a wide page that stays in view while the other one scrolls
    property Item lead
    // From the right, where the second item is to stand first
    property alias layoutDirection: column.layoutDirection
    property alias columnSpacing: column.columnSpacing
    onLeadChanged: if (lead) lead.transform = staying
    // The name of the property that holds what is chosen on the page
    property string answer
    // Nothing is chosen, which is an answer, too: one that only the button gives.
    property bool isUnanswered: false
    // Where a number is chosen. Whatever was clicked last, digits mean it, and the page waits while what is typed is none
    // of its values.
    property RulerScroller ruler
    default property alias content: column.data
    property alias bottomBar: bar.data
    // What Enter presses
    property Item mainButton: bar.children.length ? bar.children[0] : null
    // The item of a wide page that the bar stands right below. Else the bar keeps its place from page to page.
    property Item barBelow
    readonly property bool hasBarInside: isWide && barBelow
    // In a high window the bar comes towards what stands above it, as far as that leaves room.
    readonly property real lift: isWide && !hasBarInside ? Math.max(0, Math.min(height - 720, visibleHeight - column.implicitHeight - 48) / 2) : 0
    readonly property real visibleHeight: page.fullHeight - inset
    // A ruler gets lower before the page scrolls.
    readonly property real lowest: ruler ? column.Layout.minimumHeight : column.implicitHeight
    readonly property bool scrolls: lowest > visibleHeight
    // What stands at the page's end matters now.
    property bool showsEnd: false

    readonly property Item focused: Window.activeFocusItem
    property bool isTakenBack: false // the answer that the keyboard is on
    // The answer that the keyboard came to with the page, and whether it has left that since: nobody means one that he
    // never went to.
    property Item landing: null
    property bool hasMoved: false
    onFocusedChanged: {
        isTakenBack = false
        if (focused?.KeyboardHints.leavesReturn && holds(focused)) {
            hasMoved = hasMoved || landing && landing !== focused
            landing = landing ?? focused
        }
    }

    function holds(item: Item) : bool { return item === root || item.parent !== null && holds(item.parent) }
    function submit(event) {
        if (event.isAutoRepeat)
            return
        const answer = focused
        const isOther = isUnanswered || answer?.autoExclusive && answer.isSelected === false
        if (answer?.KeyboardHints.leavesReturn && !isTakenBack && (!mainButton?.enabled || answer.visualFocus && isOther && hasMoved)) {
            if (!answer.visualFocus) {
                answer.focusReason = Qt.TabFocusReason
                return
            }
            answer.clicked()
            // Readers tell how a check box stands after any key, a radio button after Space alone.
            if (answer.isSelected && answer.autoExclusive)
                ScreenReader.say(qsTrId("onboarding.common.chosen").arg(answer.text))
        } else if (mainButton?.enabled) {
            mainButton.clicked()
        }
    }

    focus: true
    Component.onCompleted: SheetStack.renew()
    Accessible.role: Accessible.Grouping
    Keys.forwardTo: ruler ? [ruler] : []
    Keys.onReturnPressed: event => submit(event)
    Keys.onEnterPressed: event => submit(event)

    Connections {
        target: root.focused
        ignoreUnknownSignals: true
        function onIsSelectedChanged() { root.isTakenBack = !root.focused.isSelected }
    }
    Binding {
        target: root.mainButton
        property: "enabled"
        value: false
        when: root.ruler && !root.ruler.isReady
    }
    Binding {
        target: page
        property: "contentY"
        value: Math.max(0, page.contentHeight - page.height)
        when: root.showsEnd
    }
    Flickable {
        id: page
        readonly property real fullHeight: parent.height - (bar.children.length && !root.hasBarInside ? bar.height + 36 : 0)
        width: parent.width
        height: fullHeight - root.lift
        contentWidth: width
        contentHeight: root.inset + (root.scrolls ? column.height + root.heroRoomWhenScrolling + root.bottomMargin
                                                     : root.visibleHeight - root.lift)
        interactive: contentHeight > height
        boundsBehavior: Flickable.StopAtBounds

        GridLayout {
            id: column
            x: root.horizontalPadding
            y: root.inset + root.lift
            width: page.width - 2 * root.horizontalPadding
            height: root.scrolls ? root.lowest : root.visibleHeight - 2 * root.lift
            columns: root.isWide ? 2 : 1
            columnSpacing: root.width < 700 ? 32 : 64
            rowSpacing: 0
        }
        Translate {
            id: staying
            // What is higher than the page scrolls along.
            y: root.isWide && root.scrolls && root.lead?.height <= root.visibleHeight ? page.contentY - (column.height - root.visibleHeight) / 2 : 0
        }
    }
    BarSurface {
        width: parent.width
        height: root.inset - fade
        visible: root.inset > 0
        flickable: page
        color: root.background
    }
    BarSurface {
        anchors { left: parent.left; right: parent.right; top: page.bottom; bottom: parent.bottom }
        flickable: page
        edge: Qt.BottomEdge
        color: root.background
    }
    Column {
        id: bar
        x: parent.width - width - 16
        y: root.hasBarInside ? column.y + root.barBelow.y + root.barBelow.height + 32 : parent.height - height - 24 - root.lift
        width: root.isWide ? root.columnWidth : parent.width - 32
        spacing: 12
    }
}
