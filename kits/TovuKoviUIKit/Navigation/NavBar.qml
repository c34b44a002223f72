import QtQuick
import DesignSystem
import TovuKoviUIKit

// The bar at the top of a screen: buttons at both ends, the title in the middle. A tab's first page has it large at
// the left.
Item {
    id: root

    property string title
    // A smaller line below the title
    property string subtitle
    readonly property string wholeTitle: subtitle ? title + ", " + subtitle : title
    property color titleColor: Theme.text.primary
    property color borderColor: Theme.kit.gray3
    // Content has scrolled below the bar.
    property bool scrolled: false
    property bool largeTitle: false
    property bool showsBack: false
    // How far the content's edges stand inside of the bar's.
    property real leftInset: 0
    property real rightInset: 0
    property alias leading: leadingRow.data
    property alias trailing: trailingRow.data
    // Replaces the title.
    property Component center: largeTitle ? large : null

    signal back()

    readonly property real freeLeft: leadingRow.x + leadingRow.width + 8
    readonly property real freeRight: trailingRow.x - 8

    // Of both lines. The title's letters may be smaller than its item.
    readonly property real titleHeight: middle.contentHeight + (subtitle ? second.height + 2 : 0)

    // Large texts take more.
    implicitHeight: Math.max(SheetStack.presented ? 64 : 52, center ? 0 : titleHeight + 8)

    Hairline {
        anchors.bottom: parent.bottom
        width: parent.width
        color: root.borderColor
        opacity: root.scrolled ? 1 : 0
        Behavior on opacity { NumberAnimation { duration: Motion.reduced ? 0 : 150 } }
    }
    IconButton {
        id: backButton
        anchors { left: parent.left; leftMargin: 16 + root.leftInset; verticalCenter: parent.verticalCenter }
        visible: root.showsBack
        symbol: "chevron.left"
        text: qsTrId("common_action_back")
        onClicked: root.back()
    }
    Row {
        id: leadingRow
        anchors.verticalCenter: parent.verticalCenter
        x: backButton.visible ? backButton.x + backButton.width + 8 : 16 + root.leftInset
        spacing: 8
    }
    Row {
        id: trailingRow
        anchors { right: parent.right; rightMargin: 16 + root.rightInset; verticalCenter: parent.verticalCenter }
        spacing: 8
    }
    FittingText {
        id: middle
        y: (root.height - root.titleHeight) / 2
        visible: !root.center
        readonly property real room: Math.max(0, root.freeRight - root.freeLeft)
        // Of the whole title on one line. The text's own depends on how it is wrapped.
        readonly property real wished: Math.ceil(line.advanceWidth) + 1
        // In the middle, unless the buttons beside it leave no room there.
        x: Math.max(root.freeLeft, Math.min((root.width - width) / 2, root.freeRight - width))
        width: Math.min(wished, room)
        wrapMode: wished * minimumPixelSize > room * font.pixelSize ? Text.Wrap : Text.NoWrap
        maximumLineCount: 2
        horizontalAlignment: Text.AlignHCenter
        text: root.title
        style: "title4"
        color: root.titleColor
        Accessible.role: Accessible.Heading
        Spoken.text: root.wholeTitle
        TextMetrics { id: line; font: middle.font; text: root.title }
    }
    AppText {
        id: second
        visible: middle.visible && text
        y: middle.y + middle.contentHeight + 2
        x: Math.max(root.freeLeft, Math.min(middle.x + (middle.width - width) / 2, root.freeRight - width))
        width: Math.min(implicitWidth, middle.room)
        text: root.subtitle
        style: "calloutEmphasized"
        color: Theme.text.tertiary
        elide: Text.ElideRight
        Accessible.ignored: true
    }
    Loader {
        anchors.verticalCenter: parent.verticalCenter
        x: leadingRow.width || backButton.visible ? leadingRow.x + leadingRow.width + 8 : 16 + root.leftInset
        width: trailingRow.x - x - (trailingRow.width ? 8 : 0)
        active: root.center
        focus: active && root.center !== large // which has nothing to type into
        sourceComponent: root.center
    }
    Component {
        id: large
        FittingText {
            text: root.title
            style: "title2Emphasized"
            color: root.titleColor
            Accessible.role: Accessible.Heading
        }
    }
}
