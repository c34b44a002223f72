import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A screen with a bar above its content, for a NavStack, a sheet or alone. The implicit height of the
// first item inside is that of the content, so that a fitted sheet knows its own; without one the page has none.
FocusScope {
    id: root

    property string title
    // What a screen reader calls it
    property string spokenTitle: bar.wholeTitle
    property alias subtitle: bar.subtitle
    property alias largeTitle: bar.largeTitle
    property color titleColor: Theme.text.primary
    property color backgroundColor: "transparent"
    property color borderColor: Theme.kit.gray3
    // What scrolls below the bar, if anything does.
    property Flickable flickable: null
    property bool showsBar: true
    // The content reaches up behind the bar.
    property bool extendsBelowBar: false
    property alias leading: bar.leading
    property alias trailing: bar.trailing
    property alias titleView: bar.center
    // For content that doesn't reach the page's edges: its title and buttons stand above it.
    property alias leftInset: bar.leftInset
    property alias rightInset: bar.rightInset
    default property alias content: body.data

    readonly property real barHeight: showsBar ? bar.height : 0
    readonly property real scrolledBy: flickable ? flickable.contentY - flickable.originY + flickable.topMargin : 0

    focus: true
    KeyboardHints.beginning: body
    Accessible.role: Accessible.Grouping
    Spoken.name: spokenTitle
    readonly property real innerHeight: body.children.length ? body.children[0].implicitHeight : 0
    implicitHeight: innerHeight > 0 ? (extendsBelowBar ? 0 : barHeight) + innerHeight : 0

    // Round where the sheet around it is.
    RoundedBox {
        anchors.fill: parent
        visible: root.backgroundColor.a > 0
        color: root.backgroundColor
        radius: root.SheetStack.presented ? 24 : 0
        bottomLeftRadius: 0
        bottomRightRadius: 0
    }
    // Tab begins with the content; from there, Shift+Tab leads here.
    NavBar {
        id: bar
        z: 1
        width: parent.width
        visible: root.showsBar
        title: root.title
        titleColor: root.titleColor
        borderColor: root.borderColor
        scrolled: root.scrolledBy > 0
        showsBack: root.KeyboardHints.canGoBack && root.StackView.index > 0
        onBack: root.StackView.view.back()
    }
    Item {
        id: body
        anchors { fill: parent; topMargin: root.extendsBelowBar ? 0 : root.barHeight }
        clip: root.flickable !== null
    }
}
