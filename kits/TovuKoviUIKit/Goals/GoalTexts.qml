import QtQuick
import DesignSystem

// The title and the caption beside a ring.
Item {
    property alias title: titleText.text
    property alias caption: captionText.text

    anchors.verticalCenter: parent.verticalCenter
    implicitWidth: Math.max(titleText.implicitWidth, captionText.implicitWidth)
    implicitHeight: titleText.height + captionText.height

    AppText {
        id: titleText
        width: parent.width
        style: "calloutEmphasized"
        color: Theme.kit.gray9
        elide: Text.ElideRight
    }
    AppText {
        id: captionText
        y: titleText.height
        width: parent.width
        style: "subheadline"
        color: Theme.kit.gray6
        elide: Text.ElideRight
    }
}
