import QtQuick
import DesignSystem

// A titled group of cards, one below the other.
Column {
    id: root

    property string title
    property string subtitle
    property Component aside // at the end of the title's line
    default property alias content: cards.data

    readonly property real cardWidth: width - leftPadding - rightPadding

    leftPadding: 16
    rightPadding: 16
    spacing: 12

    Column {
        width: root.cardWidth
        visible: root.title
        spacing: 2
        Accessible.role: Accessible.Heading
        Spoken.text: root.subtitle ? root.title + ", " + root.subtitle : root.title
        AppText {
            width: parent.width
            text: root.title
            style: "title3"
            wrapMode: Text.Wrap
            Loader { anchors { right: parent.right; verticalCenter: parent.verticalCenter } sourceComponent: root.aside }
        }
        AppText {
            width: parent.width
            visible: text
            wrapMode: Text.Wrap
            text: root.subtitle
            style: "callout"
            color: Theme.solid.neutral600
        }
    }
    Column {
        id: cards
        width: root.cardWidth
        spacing: 12
    }
}
