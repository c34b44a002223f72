import QtQuick
import DesignSystem

// The title and the caption beside a ring.
Column {
    property alias title: titleText.text
    property alias caption: captionText.text

    anchors.verticalCenter: parent.verticalCenter

    AppText {
        id: titleText
        width: parent.width
        style: "calloutEmphasized"
        color: Theme.kit.gray9
        elide: Text.ElideRight
    }
    AppText {
        id: captionText
        width: parent.width
        style: "subheadline"
        color: Theme.kit.gray6
        elide: Text.ElideRight
    }
}
