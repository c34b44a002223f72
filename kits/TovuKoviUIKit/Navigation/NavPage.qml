import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A screen with a bar above its content, for a NavStack, a sheet or alone. The implicit height of the
// first item inside is that of the content, so that a fitted sheet knows its own.
FocusScope {
    id: root

    property string title
    property bool largeTitle: false
    property color titleColor: Theme.text.primary
    property color backgroundColor: "transparent"
    property color borderColor: Theme.kit.gray3
    // What scrolls below the bar, if anything does. A large title scrolls with it.
    property Flickable flickable: null
    property bool showsBar: true
    // The content reaches up behind the bar.
    property bool extendsBelowBar: false
    // False where going back would do harm; the keys for "back" then do nothing either.
    property bool canGoBack: true
    property alias leading: bar.leading
    property alias trailing: bar.trailing
    property alias titleView: bar.center
    // For content that doesn't reach the page's edges: its title and buttons stand above it.
    property alias leftInset: bar.leftInset
    property alias rightInset: bar.rightInset
    default property alias content: body.data

    readonly property real barHeight: showsBar ? bar.height : 0
    readonly property real titleHeight: showsBar && largeTitle ? largeText.height : 0
    readonly property real scrolledBy: flickable ? flickable.contentY - flickable.originY + flickable.topMargin : 0

    focus: true
    implicitHeight: (extendsBelowBar ? 0 : barHeight) + titleHeight + (body.children.length ? body.children[0].implicitHeight : 0)

    // The list begins below the large title.
    Binding {
        target: root.flickable
        property: "topMargin"
        value: root.titleHeight
        when: root.flickable !== null && root.largeTitle
    }
    onTitleHeightChanged: {
        if (flickable && !flickable.moving)
            flickable.contentY = flickable.originY - titleHeight
    }

    Rectangle { anchors.fill: parent; color: root.backgroundColor }
    Item {
        id: body
        anchors { fill: parent; topMargin: root.extendsBelowBar ? 0 : root.barHeight + (root.flickable ? 0 : root.titleHeight) }
        clip: root.flickable !== null
    }
    Item {
        y: root.barHeight
        width: parent.width
        height: root.titleHeight
        visible: root.largeTitle && root.showsBar
        clip: true
        AppText {
            id: largeText
            x: 16
            y: -Math.max(0, root.scrolledBy)
            width: parent.width - 32
            bottomPadding: 8
            text: root.title
            style: "title1"
            color: root.titleColor
            elide: Text.ElideRight
            Accessible.role: Accessible.Heading
            Accessible.name: text
        }
    }
    NavBar {
        id: bar
        width: parent.width
        visible: root.showsBar
        title: root.title
        titleColor: root.titleColor
        backgroundColor: root.backgroundColor
        borderColor: root.borderColor
        titleShown: !root.largeTitle || root.scrolledBy > root.titleHeight - 12
        scrolled: root.scrolledBy > (root.largeTitle ? root.titleHeight - 4 : 0)
        showsBack: root.canGoBack && root.StackView.index > 0
        onBack: root.StackView.view.back()
    }
}
