import QtQuick
import DesignSystem

// Rows on one card, below what they have in common.
Column {
    id: root

    property string title
    property string subtitle
    property bool showsTitle: true
    // Below the card
    property string footnote
    default property alias rows: column.data

    width: parent ? parent.width : 0
    spacing: 8 * Theme.textScale

    Column {
        width: parent.width
        // Not by what its texts are: hidden with the page, they would keep it hidden.
        visible: root.title && root.showsTitle || root.subtitle
        spacing: 2
        AppText {
            id: heading
            width: parent.width
            visible: text && root.showsTitle
            text: root.title
            style: "title3"
            scalable: true
            wrapMode: Text.Wrap
            Accessible.role: Accessible.Heading
        }
        AppText {
            id: note
            width: parent.width
            visible: text
            text: root.subtitle
            style: "callout"
            scalable: true
            color: Theme.text.tertiary
            wrapMode: Text.Wrap
        }
    }
    CardSurface {
        width: parent.width
        height: column.height
        Column { id: column; width: parent.width }
    }
    AppText {
        width: parent.width
        visible: text
        text: root.footnote
        style: "callout"
        scalable: true
        color: Theme.text.tertiary
        wrapMode: Text.Wrap
    }
}
